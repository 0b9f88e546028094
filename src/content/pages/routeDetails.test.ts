import {getAirportNames, type RouteDetailsMap} from './routeDetails';

const toBarcelona: RouteDetailsMap = {
  AMS_BCN: {
    departureAirport: {code: 'AMS', name: 'Amsterdam'},
    arrivalAirport: {code: 'BCN', name: 'Barcelona'},
    imageUrl: '',
  },
};

test.each([
  {from: 'AMS', to: 'BCN', names: ['Amsterdam', 'Barcelona']},
  {from: 'BCN', to: 'AMS', names: ['Barcelona', 'Amsterdam']},
  {from: 'BCN', to: 'OPO', names: ['BCN', 'OPO']},
])('$from to $to is called $names', ({from, to, names}) => {
  const known = getAirportNames({departureAirportCode: from, arrivalAirportCode: to}, toBarcelona);
  expect([known.departure, known.destination]).toEqual(names);
});

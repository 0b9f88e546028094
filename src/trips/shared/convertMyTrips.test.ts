import {convertFlightApiToDTO, convertMyTripsApiToDTO, type TripDTO} from './convertMyTrips';
import {type CustomerBookingJson, CustomerBookingsEnvelope, type FlightJson} from './customerProfileApi';

// The tests run in Amsterdam, which is at +01:00 then.
const now = Date.parse('2027-03-12T12:00:00+01:00');

/** A day of March or a moment, until when the flight is active. It leaves four hours before. */
const fly = (route: string, until?: string): FlightJson => {
  const [from = '', to = ''] = route.split('-');
  const time = until && new Date(until.length > 2 ? until : `2027-03-${until}T20:00:00+01:00`);
  return {
    carrierCode: 'KB',
    flightNumber: 5131,
    flightId: `${route} ${until}`,
    departureAirportCode: from,
    arrivalAirportCode: to,
    flightDate: time ? time.toISOString().slice(0, 10) : undefined,
    scheduledTimeDeparture: time ? new Date(time.getTime() - 4 * 3_600_000).toISOString() : undefined,
    flightActiveUntil: time ? time.toISOString() : undefined,
    isEligibleForFlyAhead: false,
  };
};

const ANY_HOUR_AGO = '2027-03-12T11:00:00+01:00';
const show = (trips: TripDTO[]) =>
  trips.map(({flights}) => flights.map(({flightId}) => flightId).join(' + '));
const convert = (...bookings: FlightJson[][]) => {
  const data = bookings.map((flights, index) => ({bookingReference: `B${index}`, flights}));
  const {upcomingTrips, pastTrips} = convertMyTripsApiToDTO({data}, {}, now);
  return {upcoming: show(upcomingTrips), past: show(pastTrips)};
};

test.each<{name: string; flights: FlightJson[]; upcoming?: string[]; past?: string[]}>([
  {name: 'without flights', flights: []},
  {name: 'with one that nobody knows the end of', flights: [fly('AMS-FAO')]},
  {
    name: 'with one that ended an hour ago',
    flights: [fly('AMS-FAO', ANY_HOUR_AGO)],
    past: [`AMS-FAO ${ANY_HOUR_AGO}`],
  },
  {
    name: 'there and back, back an hour ago',
    flights: [fly('AMS-FAO', '05'), fly('FAO-AMS', ANY_HOUR_AGO)],
    upcoming: [`AMS-FAO 05 + FAO-AMS ${ANY_HOUR_AGO}`],
  },
  {
    name: 'there and back, back yesterday',
    flights: [fly('AMS-FAO', '05'), fly('FAO-AMS', '11')],
    past: ['AMS-FAO 05 + FAO-AMS 11'],
  },
  {name: 'there and back, with one end unknown', flights: [fly('AMS-FAO', '13'), fly('FAO-AMS')]},
  {
    name: 'with the way back first and the way out today',
    flights: [fly('FAO-AMS', '12'), fly('AMS-FAO', '10')],
    upcoming: ['FAO-AMS 12 + AMS-FAO 10'],
  },
  {
    name: 'with the way back first and the way out over',
    flights: [fly('FAO-AMS', '15'), fly('AMS-FAO', '10')],
    past: ['FAO-AMS 15 + AMS-FAO 10'],
  },
  {
    name: 'there, back and there again',
    flights: [fly('AMS-FAO', '13'), fly('FAO-AMS', '14'), fly('AMS-FAO', '15')],
    upcoming: ['AMS-FAO 13 + FAO-AMS 14', 'AMS-FAO 15'],
  },
  {
    name: 'that goes on and on',
    flights: [fly('AMS-BCN', '11'), fly('BCN-OPO', '13'), fly('OPO-AMS', '14')],
    upcoming: ['BCN-OPO 13', 'OPO-AMS 14'],
    past: ['AMS-BCN 11'],
  },
])('a booking $name', ({flights, upcoming = [], past = []}) => {
  expect(convert(flights)).toEqual({upcoming, past});
});

test('the next departure comes first, the way back once somebody is there, and the last of the past', () => {
  const abroad = [fly('AMS-FAO', '10'), fly('FAO-AMS', '16')];
  expect(
    convert(
      [fly('AMS-LIS', '17')],
      abroad,
      [fly('AMS-NCE', '15')],
      [fly('AMS-OPO', '02')],
      [fly('AMS-BCN', '09')],
    ),
  ).toEqual({
    upcoming: ['AMS-NCE 15', 'AMS-FAO 10 + FAO-AMS 16', 'AMS-LIS 17'],
    past: ['AMS-BCN 09', 'AMS-OPO 02'],
  });
});

test('a booking counts once and shows the reference that it has', () => {
  const data: CustomerBookingJson[] = [
    {bookingReference: 'A', displayBookingReference: 'a', flights: [fly('AMS-FAO', '13')]},
    {bookingReference: 'A', flights: [fly('AMS-NCE', '13')]},
    {bookingReference: 'B', flights: [fly('AMS-LIS', '14')]},
  ];
  const {upcomingTrips} = convertMyTripsApiToDTO({data}, {}, now);
  expect(upcomingTrips.map(({displayBookingReference}) => displayBookingReference)).toEqual(['a', 'B']);
  expect(convertMyTripsApiToDTO({}, {}, now)).toEqual({upcomingTrips: [], pastTrips: []});
});

test('a flight that says nothing is one of this moment', () => {
  expect(convertFlightApiToDTO({}, undefined, 'Faro', now)).toMatchObject({
    flightNumber: 0,
    departureAirportName: '',
    arrivalAirportName: 'Faro',
    flightDate: '2027-03-12',
    scheduledTimeDeparture: '2027-03-12T11:00:00.000Z',
    flyAheadEligibility: false,
  });
});

test('a flight without a time leaves on its day', () => {
  const flight = convertFlightApiToDTO({flightDate: '2027-03-14'}, '', '', now);
  expect(flight.scheduledTimeDeparture).toBe('2027-03-14');
});

test('an answer of the service is read whole, and only its bookings are ever written', () => {
  const json = {timeGenerated: '2027-03-12T11:00:00.000Z', data: [{flights: [fly('AMS-FAO', '13')]}]};
  const answer = CustomerBookingsEnvelope.fromJSON({...json, customerId: null});
  expect(answer.data[0]?.flights?.[0]?.flightDate).toEqual(new Date('2027-03-13'));
  expect(CustomerBookingsEnvelope.toJSON(answer)).toEqual({data: json.data});
});

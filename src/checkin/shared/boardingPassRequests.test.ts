import type {CheckInPassenger} from '../checkInApi';
import {createBoardingPassRequests} from './boardingPassRequests';

const passengers: CheckInPassenger[] = [
  {passengerNumber: 4, checkInStatus: 'CheckedIn', boardingpassAvailability: 'NotAvailable'},
  {passengerNumber: 3, checkInStatus: 'CheckedIn', boardingpassAvailability: 'Available', lastName: 'Bos'},
  {passengerNumber: 2, checkInStatus: 'CheckedIn', boardingpassAvailability: 'Restricted'},
  {passengerNumber: 1, checkInStatus: 'Allowed', boardingpassAvailability: 'Available'},
];
const flight = {
  bookingReference: 'XY12QZ',
  flightId: 'KB~1',
  // Still the day before where the clocks show UTC.
  scheduledTimeDeparture: '2026-07-02T00:30:00+02:00',
  passengers,
};

test('passes are asked for by the day at the airport, with what is known of a person', () => {
  expect(createBoardingPassRequests(flight, false)).toEqual([
    {
      bookingReference: 'XY12QZ',
      flightId: 'KB~1',
      passengerNumber: 3,
      firstName: '',
      lastName: 'Bos',
      flightDate: '2026-07-02',
      isLoggedIn: false,
    },
  ]);
});

test('a booking offers every pass that is not kept back, in its own order', () => {
  const requests = createBoardingPassRequests(flight, true, 'unrestricted');
  expect(requests.map(({passengerNumber}) => passengerNumber)).toEqual([4, 3]);
});

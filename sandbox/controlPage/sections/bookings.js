import {make, note, table} from '../kit.js';

export const bookings = {
  title: 'Bookings',
  show: ({bookings}) => [
    table(
      bookings.map(({reference, passengers, flights}) => [
        make('code', {}, reference),
        passengers[0].lastName,
        flights.map(({scheduledTimeDeparture}) => scheduledTimeDeparture.slice(0, 10)).join(', '),
      ]),
    ),
    note('A guest finds a booking by its reference, a last name and the day of a flight.'),
  ],
};

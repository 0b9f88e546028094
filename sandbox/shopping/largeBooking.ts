/*
 * Makes a full booking by the steps a traveller would take: it books, opens a session, chooses
 * products and seats for everybody, and approves the payment, which moves the choices into the
 * booking. A refusal on the way throws, so the caller does not get a booking that lacks what was
 * refused.
 */
import {type Booking, book} from '../bookings';
import {createExtraFlight} from '../schedule';
import {now, type World} from '../world';
import {chooseProducts, chooseSeats} from './choices';
import {approvePayment} from './payments';
import {cabin, getTakenSeats} from './seats';
import {openSession} from './sessions';

const DAY = 86_400_000;
const NAMES = ['Anna', 'Bas', 'Cato', 'Dirk', 'Elin', 'Finn', 'Guus', 'Hanna', 'Ivo'];
/**
 * Matched to NAMES by index, so the first two adults bring a baby. Further on BABIES[index] is
 * undefined, and spreading that adds nothing.
 */
const BABIES = ['Jip', 'Kees'];

/** To measure with: the most that one booking can hold, nine people with everything on both flights. */
export const createLargeBooking = (world: World): Booking => {
  const booking = book(world, {
    accounts: ['sanne.devries'],
    fare: 'Velko',
    flights: [
      createExtraFlight('AMS', 'PMI', now(world) + 40 * DAY),
      createExtraFlight('PMI', 'AMS', now(world) + 54 * DAY),
    ],
    passengers: NAMES.map((firstName, index) => ({
      type: index < 6 ? 'Adult' : 'Child',
      firstName,
      lastName: 'van den Berg',
      ...(BABIES[index] && {infant: {firstName: BABIES[index], lastName: 'van den Berg'}}),
    })),
    total: 2890,
  });
  const opened = openSession(world, booking);
  // Choices with only a code are for all passengers on both flights.
  const refusals = [
    chooseProducts(
      opened,
      ['CLUG', '5B20', 'LOUG'].map(code => ({code})),
    ),
    chooseSeats(
      opened,
      booking.flights.map(({flightId}) => {
        const taken = getTakenSeats(world, flightId);
        // Worked out for each flight apart. Passengers take the open seats in order, so no two ask
        // for the same one, which chooseSeats would refuse.
        const open = cabin.filter(({reference}) => !taken.has(reference));
        return {
          flightId,
          seats: NAMES.map((_, index) => ({
            passengerNumber: index + 1,
            seatReference: open[index]?.reference,
          })),
        };
      }),
    ),
  ];
  if (refusals.some(Boolean)) throw new Error(`The flight has no room: ${refusals}`);
  approvePayment(opened);
  return booking;
};

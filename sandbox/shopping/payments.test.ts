/*
 * Follows choices from a session into the booking. What is chosen, and a flight that is asked for,
 * wait in the session until approvePayment; a pending or declined payment leaves them open.
 * Several tests open two sessions on one booking, to see what is left of a choice once the other
 * has paid. The last tests cover when a free change is offered and what check-in gives a
 * passenger.
 */
import {finishCheckIn} from '../checkIn';
import {beginTransaction, endTransaction} from '../payment/transactions';
import {createExtraFlight} from '../schedule';
import {createWorld, now, type World} from '../world';
import {chooseProducts, chooseSeats} from './choices';
import {askForFlight, isFreeChangeOffered} from './flightChange';
import {approvePayment, beginPayment, declinePayment} from './payments';
import {getAvailableCount} from './products';
import {cabin, getTakenSeats} from './seats';
import {getMoney, type Opened, openSession} from './sessions';

let world: World;
beforeEach(() => {
  // The clock stands still before the world is made, so that payments written today carry the date
  // 2026-06-10 that is expected below.
  jest.useFakeTimers({now: new Date('2026-06-10T12:00:00+02:00')});
  world = createWorld();
});
afterEach(() => jest.useRealTimers());

/**
 * Each call opens a session of its own on the same booking object, so two calls with one reference
 * act as two visitors.
 */
const open = (reference: string) => {
  const booking = world.bookings.find(booking => booking.reference === reference);
  const [flight] = booking?.flights ?? [];
  if (!booking || !flight) throw new Error(`No booking ${reference}`);
  return {booking, flight, opened: openSession(world, booking)};
};

const findOpenSeat = (flightId: string) => {
  const taken = getTakenSeats(world, flightId);
  // The price is fixed at 8 because the sums below count on it.
  return cabin.find(({reference, price}) => !taken.has(reference) && price === 8)?.reference;
};

test('what was chosen belongs to the booking once it is paid, and not before', () => {
  const {booking, flight, opened} = open('RT7M4K');
  const {flightId} = flight;
  const count = getAvailableCount(world, flightId, 'CLUG');
  const seat = findOpenSeat(flightId);
  chooseProducts(opened, [
    {flightId, code: 'CLUG', passengerNumbers: [1]},
    {flightId, code: '5B20', passengerNumbers: [2]},
  ]);
  chooseSeats(opened, [{flightId, seats: [{passengerNumber: 2, seatReference: seat}]}]);
  // Opened before the payment, with the same cabin bag and a lighter hold bag than the first
  // session chose.
  const impatient = openSession(world, booking);
  chooseProducts(impatient, [
    {flightId, code: 'CLUG', passengerNumbers: [1]},
    {flightId, code: '5B15', passengerNumbers: [2]},
  ]);

  beginPayment(opened, 'iDEAL');
  expect(booking.incompletePayments).toMatchObject([{paymentStatus: 'Pending'}]);
  declinePayment(opened, 'iDEAL');
  expect(booking.incompletePayments).toEqual([]);
  // The bag in the cabin costs 25, the 5B20 costs 30 and the seat 8, together 63. The decline has
  // moved nothing into the booking, so the products are still empty.
  expect([flight.places[1]?.products, getMoney(opened).balanceDue]).toEqual([[], 63]);

  approvePayment(opened);
  expect(flight.places).toMatchObject([{products: ['CLUG']}, {products: ['5B20'], seat}]);
  expect(getAvailableCount(world, flightId, 'CLUG')).toBe(count - 1);
  expect(getMoney(opened)).toEqual({balanceDue: 0, total: 475.4});
  // The other session no longer asks for what has been paid.
  expect(getMoney(impatient).balanceDue).toBe(0);

  // A heavier bag costs the difference; the one that was bought takes the choice back.
  chooseProducts(opened, [{flightId, code: '5B30', passengerNumbers: [2]}]);
  // 5B30 costs 45 and the 5B20 that was bought cost 30, which leaves 15.
  expect(getMoney(opened).balanceDue).toBe(15);
  // 5B15 costs 20, less than the 30 of the bag that was bought, so isWorthBuying says no.
  expect(chooseProducts(opened, [{flightId, code: '5B15', passengerNumbers: [2]}])).toBe('unavailable');
  chooseProducts(opened, [{flightId, code: '5B20', passengerNumbers: [2]}]);
  expect(getMoney(opened).balanceDue).toBe(0);
});

test.each([
  {
    what: 'a seat that somebody else has taken',
    choose: (opened: Opened, flightId: string, seat?: string) =>
      chooseSeats(opened, [{flightId, seats: [{passengerNumber: 1, seatReference: seat}]}]),
  },
  {
    what: 'a bag that somebody else has paid',
    choose: (opened: Opened, flightId: string) =>
      chooseProducts(opened, [{flightId, code: 'CLUG', passengerNumbers: [1]}]),
  },
])('a bank takes nothing for $what meanwhile', ({choose}) => {
  const {booking, flight, opened} = open('RT7M4K');
  const faster = open('RT7M4K').opened;
  const seat = findOpenSeat(flight.flightId);
  // Both sessions may choose the same thing, since a choice holds nothing back for others until it
  // is paid.
  for (const session of [opened, faster]) expect(choose(session, flight.flightId, seat)).toBeUndefined();
  const {balanceDue: amount} = getMoney(opened);
  const order = {
    method: 'ideal',
    paymentType: 'iDEAL',
    language: 'en',
    returnUrl: '',
    status: 'Action',
  } as const;
  const payment = beginTransaction(opened, {...order, amount});
  approvePayment(faster);
  // Read after the faster payment, which raises the total itself. Only then does an equal total
  // show that the second payment added nothing.
  const {total} = booking;
  endTransaction(world, payment, 'Approved');
  expect([payment.status, booking.total]).toEqual(['Declined', total]);
});

test('an old debt is reminded of until it is paid', () => {
  const {booking, opened} = open('PY8D5F');
  beginPayment(opened, 'iDEAL');
  declinePayment(opened, 'iDEAL');
  // Today's payment is there once, as declined, because declinePayment takes the pending entry
  // away and keeps the older ones. It is recorded only because the booking already had a balance
  // due; in the first test the list ends up empty.
  expect(booking.incompletePayments.map(({paymentDate}) => paymentDate)).toEqual([
    '2026-06-10',
    '2026-06-07',
    '2026-06-06',
  ]);
  approvePayment(opened);
  expect(booking).toMatchObject({balanceDue: 0, total: 271.5, incompletePayments: []});
});

test('a flight is changed by the payment of nothing', () => {
  const {booking, flight, opened} = open('OW2T9P');
  const {flightId} = flight;
  const later = createExtraFlight('AMS', 'LIS', Date.parse(flight.scheduledTimeDeparture) + 3 * 3_600_000);
  chooseProducts(opened, [{flightId, code: 'CLUG', passengerNumbers: [2]}]);
  // The chosen cabin bag is still to be paid, and askForFlight refuses while the session owes
  // anything.
  expect(askForFlight(opened, flightId, later)).toBe('unavailable');
  approvePayment(opened);

  expect(askForFlight(opened, flightId, later)).toBeUndefined();
  expect(askForFlight(opened, flightId, later)).toBeUndefined();
  expect(booking.flights).toMatchObject([{flightId}]);
  // A payment of something is for that alone.
  chooseProducts(opened, [{flightId, code: '5B15', passengerNumbers: [2]}]);
  // This payment is for the hold bag, a balance of 20, so the move stays in the session. The next
  // one finds a balance of 0 and carries it out.
  approvePayment(opened);
  expect(booking.flights).toMatchObject([{flightId}]);
  approvePayment(opened);
  // The new places are made from the products alone, so check-in starts again, while both bags of
  // the second passenger come along in the order in which they were bought.
  expect(booking.flights).toMatchObject([
    {
      ...later,
      places: [
        {products: ['FHL', 'LOUG'], checkInStatus: 'Allowed', boardingpassAvailability: 'NotAvailable'},
        {products: ['CLUG', '5B15']},
      ],
    },
  ]);
  expect(booking.flights[0]?.places.some(({seat}) => seat)).toBe(false);
  // The old flight id is no longer in the booking, yet the answer is not 'unknown': askForFlight
  // first looks whether the booking already has the new flight.
  expect(askForFlight(opened, flightId, later)).toBeUndefined();
});

test('a free change is for who owes nothing, while check-in is open', () => {
  const {booking, flight} = open('OW2T9P');
  expect(isFreeChangeOffered(world, booking, flight)).toBe(true);
  // A copy of the booking carries the debt, so the original still owes nothing and the last check
  // depends on the clock alone.
  expect(isFreeChangeOffered(world, {...booking, balanceDue: 10}, flight)).toBe(false);
  // Sets the world's clock to the moment of departure, when check-in is no longer open.
  world.clockOffset = Date.parse(flight.scheduledTimeDeparture) - now(world);
  expect(isFreeChangeOffered(world, booking, flight)).toBe(false);
});

test('who has checked in has a seat and a boarding pass', () => {
  const {booking, flight} = open('OW2T9P');
  expect(finishCheckIn(world, booking, flight.flightId, [1, 2])).toBe(true);
  // The first passenger has 7C; the second gets a seat in one of the rows 20 to 29.
  expect(flight.places).toMatchObject([
    {seat: '7C', products: ['FHL', 'LOUG']},
    {
      seat: expect.stringMatching(/^2\d[A-F]$/),
      checkInStatus: 'CheckedIn',
      boardingpassAvailability: 'Available',
    },
  ]);
  const early = open('RT7M4K');
  expect(finishCheckIn(world, early.booking, early.flight.flightId, [1])).toBe(false);
});

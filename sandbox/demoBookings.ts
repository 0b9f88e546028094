/*
 * Builds the bookings, sold-out products and pending payment that the sandbox starts with, all
 * reckoned from the one moment that is passed in. Flights are picked first, from the timetable by
 * a count of days or outside it by a span of milliseconds; places are then put on them, and
 * bookings are written around the result. The stock is keyed by the ids of flights that the
 * bookings use or could change to, so those flights must be chosen before it is filled. The
 * transaction is tied to its booking by reference alone. Nothing is kept between calls.
 */
import {TZDateMini} from '@date-fns/tz/date/mini';
import {endOfDay} from 'date-fns/endOfDay';
import {
  type BookedFlight,
  type Booking,
  createBookedFlight,
  createPlace,
  type IncompletePayment,
  type Place,
} from './bookings';
import {findAirport} from './network';
import type {Transaction} from './payment/transactions';
import {createExtraFlight, type Flight, getFlights, toLocalTime} from './schedule';
import type {Stock} from './shopping/products';
import {addDays} from './site/shop/order';

/**
 * In milliseconds, since these spans are added to a moment such as now.
 */
const MINUTE = 60_000;
const HOUR = 60 * MINUTE;

/**
 * A booking in which the three fields that have a default below may be left out. The others stay
 * required.
 */
type Kind = Omit<Booking, 'accounts' | 'balanceDue' | 'incompletePayments'> & Partial<Booking>;

/**
 * The given booking is spread last, so its values win over the defaults. That is how accounts: []
 * makes a booking that is in nobody's account. An array that is given replaces the default and is
 * not joined to it.
 */
const write = (booking: Kind): Booking => ({
  accounts: ['sanne.devries'],
  balanceDue: 0,
  incompletePayments: [],
  ...booking,
});

/**
 * Without "as const" the type would widen to string and no longer tell an adult from a child.
 */
const adult = (firstName: string, lastName: string) => ({type: 'Adult' as const, firstName, lastName});

/**
 * One booking for each thing that can be the matter with a trip. The days are those of Amsterdam. What has
 * to happen within hours of the given moment is flown outside the timetable.
 */
export const createDemo = (now: number): {bookings: Booking[]; stock: Stock; transactions: Transaction[]} => {
  // The clock of an airport at a moment, as text with the date in front. A code that is not in the
  // network gets UTC.
  const timeIn = (code: string, moment: number) =>
    toLocalTime(moment, {timeZone: findAirport(code)?.timeZone ?? 'UTC'});
  // The first ten characters are the date. Near midnight the zone matters: at 23:30 UTC in winter
  // it is already tomorrow in Amsterdam.
  const today = timeIn('AMS', now).slice(0, 10);

  // Takes the first flight of that day's timetable; a negative count goes back in time. A day
  // without a flight throws, and then no demo is made at all, so a change to the routes can show
  // up here.
  const onDay = (days: number, from: string, to: string) => {
    const [flight] = getFlights(from, to, addDays(today, days));
    if (!flight) throw new Error(`No flight ${from}-${to}`);
    return flight;
  };
  // The time is a span from now and may be negative: -20 * MINUTE is a flight that left twenty
  // minutes ago.
  const after = (time: number, from: string, to: string) => createExtraFlight(from, to, now + time);
  // Places follow the order of the booking's passengers: in OW2T9P the first place, the one that
  // is checked in, is Bram's. An infant travels with an adult and gets no place, so RT7M4K has two
  // places for three people.
  const fly = (flight: Flight, places: Place[], facts?: Partial<BookedFlight>) =>
    createBookedFlight(flight, places, facts);
  // A negative count of days lies in the past. PP2G6S spreads one of these and puts 'Pending' over
  // the status.
  const failed = (days: number): IncompletePayment => ({
    paymentDate: addDays(today, days),
    paymentType: 'iDEAL',
    paymentStatus: 'Declined',
  });

  // A day in Paris ends on the same day, as long as there is time for it.
  const evening = endOfDay(new TZDateMini(now, 'Europe/Paris')).getTime() - 5 * MINUTE - now;
  // The span until the flight back. At 14:00 in Paris nearly ten hours are left, so it leaves
  // after six, at 20:00. At 19:00 it is held to just before 23:55. At 22:00 less than three hours
  // are left, so it leaves after six hours all the same, at 04:00 the next day.
  const timeInParis = evening > 3 * HOUR ? Math.min(evening, 6 * HOUR) : 6 * HOUR;

  // A function and not a constant, so that each traveller has a place and a seat of their own. The
  // true marks the place as checked in.
  const fullBags = (seat: string) => createPlace({products: ['CLUG', '5B40'], seat}, true);
  // Has a name because two things need the same flight: the booking RT7M4K and the stock, which
  // goes by its flightId. It leaves a week after the flight out, on day 30 against day 23.
  const holidayReturn = fly(onDay(30, 'BCN', 'AMS'), [createPlace(), createPlace()], {
    checkInOpenTime: undefined,
    checkInClosedTime: undefined,
  });
  const withoutLounge = {loungeRestriction: 'NoLoungeAirport'} as const;
  // Array.from calls createPlace once for each traveller; filling an array with one place would
  // make them share it. These places have no seat and are not checked in, which is what the
  // stories of CN9K4T and GF3W7B ask for.
  const fullyBooked = (from: string, to: string, count: number) =>
    fly(
      onDay(1, from, to),
      Array.from({length: count}, () => createPlace({products: ['CLUG', '5B40']})),
      {loungeRestriction: 'NotSold'},
    );

  // The last entry of the list, so that the return of VB6N3H is the latest one. If the list is
  // empty, onDay asks for the same day again and throws its clear message.
  const lastFromVenice = getFlights('VCE', 'AMS', addDays(today, 1)).at(-1) ?? onDay(1, 'VCE', 'AMS');
  // A zero means sold out. The loop below skips the first flight to Lisbon, as that is the one
  // onDay picks for OW2T9P.
  const stock: Stock = {[holidayReturn.flightId]: {CLUG: 0, LOUG: 0}};
  // Who has the lounge, as one of those to Lisbon tomorrow, can't change to the later flights.
  for (const {flightId} of getFlights('AMS', 'LIS', addDays(today, 1)).slice(1)) stock[flightId] = {LOUG: 0};

  // Each story describes the data beside it, so the two have to change together: the two hours in
  // the text of PP2G6S are the 2 * HOUR of its checkInOpenTime, and the €45.95 of PY8D5F is its
  // balanceDue.
  const bookings = [
    write({
      reference: 'RT7M4K',
      story: {
        title: 'A family holiday in three weeks',
        text: 'Add bags, seats and the lounge to the flight out. On the way back, cabin bags and the lounge are sold out.',
      },
      flights: [fly(onDay(23, 'AMS', 'BCN'), [createPlace(), createPlace()]), holidayReturn],
      fare: 'Velko',
      passengers: [
        {
          ...adult('Noor', 'de Vries'),
          infant: {firstName: 'Pim', lastName: 'de Vries'},
          quillmarkNumber: 4_120_774,
          quillmarkTierLevel: 'Silver',
        },
        {type: 'Child', firstName: 'Lot', lastName: 'de Vries'},
      ],
      total: 412.4,
    }),
    write({
      reference: 'OW2T9P',
      story: {
        title: 'Off to Lisbon tomorrow',
        text: 'Bram has checked in, Mila hasn’t: check her in, and look at the boarding passes. The flight can be changed for free.',
      },
      flights: [
        fly(
          onDay(1, 'AMS', 'LIS'),
          [createPlace({products: ['FHL', 'LOUG'], seat: '7C'}, true), createPlace()],
          {isEligibleForFlyAhead: true},
        ),
      ],
      fare: 'Velko',
      passengers: [adult('Bram', 'Jansen'), adult('Mila', 'Jansen')],
      total: 389,
    }),
    write({
      reference: 'MD5X8Q',
      story: {
        title: 'The flight home is boarding',
        text: 'Show the boarding passes at the gate. Everything has been bought, and check-in is closed.',
      },
      flights: [
        fly(onDay(-4, 'AMS', 'NCE'), [fullBags('9A'), fullBags('9B')]),
        fly(after(35 * MINUTE, 'NCE', 'AMS'), [fullBags('14E'), fullBags('14F')]),
      ],
      fare: 'Velko',
      passengers: [adult('Joris', 'Bakker'), adult('Eva', 'Bakker')],
      total: 604,
    }),
    write({
      reference: 'DR6H2N',
      accounts: [],
      story: {
        title: 'A day in Paris',
        text: 'In nobody’s account: look it up, signed in or not. Too late to check in for the flight out, but the one back is open.',
      },
      flights: [
        fly(after(25 * MINUTE, 'AMS', 'ORY'), [createPlace()], withoutLounge),
        fly(after(timeInParis, 'ORY', 'AMS'), [createPlace()], withoutLounge),
      ],
      fare: 'Zarik',
      passengers: [adult('Camille', 'Martin')],
      total: 268,
    }),
    write({
      reference: 'AC3L7V',
      story: {
        title: 'In the air right now',
        text: 'Left for Porto twenty minutes ago. Two of the three had checked in and still have their boarding passes.',
      },
      flights: [
        fly(
          after(-20 * MINUTE, 'AMS', 'OPO'),
          [createPlace({seat: '18A'}, true), createPlace({seat: '18B'}, true), createPlace()],
          {flightActiveUntil: timeIn('AMS', now + 4 * HOUR)},
        ),
      ],
      fare: 'Tirno',
      passengers: [adult('Daan', 'Smit'), adult('Fleur', 'Smit'), adult('Ruben', 'Smit')],
      total: 357,
    }),
    write({
      reference: 'PY8D5F',
      story: {
        title: 'A payment was declined',
        text: '€45.95 is still due. Until it is paid, nothing can be added to the flight home in three days.',
      },
      flights: [
        fly(onDay(-2, 'AMS', 'FAO'), [createPlace({seat: '21D'}, true)]),
        fly(onDay(3, 'FAO', 'AMS'), [createPlace()]),
      ],
      fare: 'Velko',
      passengers: [adult('Iris', 'Visser')],
      total: 271.5,
      balanceDue: 45.95,
      incompletePayments: [failed(-3), failed(-4)],
    }),
    write({
      reference: 'PP2G6S',
      story: {
        title: 'A payment is under way',
        text: 'The bank hasn’t said yet whether €30 was paid. Check-in for the flight home opens in two hours, which the app tells by the clock of Lisbon.',
      },
      flights: [
        fly(onDay(-5, 'AMS', 'LIS'), [createPlace({seat: '22A'}, true)]),
        fly(onDay(1, 'LIS', 'AMS'), [createPlace()], {
          checkInOpenTime: timeIn('LIS', now + 2 * HOUR),
        }),
      ],
      fare: 'Velko',
      passengers: [adult('Tess', 'Mulder')],
      total: 318,
      balanceDue: 30,
      incompletePayments: [{...failed(0), paymentStatus: 'Pending'}, failed(-6)],
    }),
    write({
      reference: 'SC4J8R',
      story: {
        title: 'Changing planes in Barcelona',
        text: 'The first flight is over, the second leaves in five hours. Its check-in is late: it should have opened already.',
      },
      flights: [
        fly(after(-7 * HOUR, 'AMS', 'BCN'), [createPlace({seat: '24C'}, true)], {
          flightActiveUntil: timeIn('AMS', now - HOUR),
          loungeRestriction: 'NotSold',
        }),
        fly(after(5 * HOUR, 'BCN', 'OPO'), [createPlace()], {
          isCheckInHeld: true,
          loungeRestriction: 'NotSold',
        }),
      ],
      fare: 'Tirno',
      passengers: [adult('Beatriz', 'Silva')],
      total: 203,
    }),
    write({
      reference: 'CN9K4T',
      story: {
        title: 'All packed for Nice',
        text: 'Nothing is left to buy for tomorrow: a press on check-in leads straight to the airline’s own page.',
      },
      flights: [fullyBooked('AMS', 'NCE', 2)],
      fare: 'Velko',
      passengers: [adult('Sanne', 'de Vries'), adult('Milan', 'de Vries')],
      total: 476,
    }),
    write({
      reference: 'GF3W7B',
      accounts: [],
      story: {
        title: 'All packed for Porto',
        text: 'The same in nobody’s account, for three: look it up as a guest, and check in.',
      },
      flights: [fullyBooked('AMS', 'OPO', 3)],
      fare: 'Velko',
      passengers: [adult('Zoë', 'Peeters'), adult('Lucas', 'Peeters'), adult('Élise', 'Laurent')],
      total: 655,
    }),
    write({
      reference: 'VB6N3H',
      story: {
        title: 'A day in Venice',
        text: 'There and back tomorrow. Both flights can be changed for free: the app asks which one, and tells why some others can’t be taken.',
      },
      flights: [
        fly(onDay(1, 'AMS', 'VCE'), [createPlace({seat: '11A'})], {isEligibleForFlyAhead: true}),
        fly(lastFromVenice, [createPlace()], {isEligibleForFlyAhead: true}),
      ],
      fare: 'Velko',
      passengers: [adult('Sanne', 'de Vries')],
      total: 214,
    }),
  ];
  // Until a tester lets the bank decide.
  const underWay: Transaction = {
    id: 'pay/earlier',
    bookingReference: 'PP2G6S',
    method: 'ideal',
    paymentType: 'iDEAL',
    amount: 30,
    language: 'en',
    returnUrl: '',
    status: 'Pending',
    decision: {status: 'Declined', at: now + 365 * 24 * HOUR},
  };
  // The transaction and PP2G6S tell of the same payment: its amount of 30 equals the balance due
  // there, and both say 'Pending'. Its decision is dated 365 days after now.
  return {bookings, stock, transactions: [underWay]};
};

import {beginPayment} from '../shopping/payments';
import {openSession} from '../shopping/sessions';
import {createWorld} from '../world';
import {describeNextFlight, findNextFlight, recommendExtras} from './nextFlight';

const MINUTE = 60_000;

test.each([
  {
    name: 'while check-in is open',
    reference: 'OW2T9P',
    isChangeFree: true,
    extras: ['seat', 'hold_luggage', 'cabin_luggage', 'fast_track'],
  },
  {name: 'once it is over', reference: 'OW2T9P', left: 30 * MINUTE, extras: ['fast_track']},
  {
    name: 'once everybody has checked in',
    reference: 'OW2T9P',
    isCheckedIn: true,
    isChangeFree: true,
    extras: ['fast_track'],
  },
  {
    name: 'while a payment is under way',
    reference: 'RT7M4K',
    isPaying: true,
    extras: ['sports_equipment', 'fast_track'],
  },
  {name: 'while money is due', reference: 'PY8D5F', extras: ['sports_equipment', 'fast_track']},
])(
  'home offers what the booking allows $name',
  ({reference, left, isCheckedIn, isPaying, isChangeFree = false, extras}) => {
    const world = createWorld();
    world.bookings = world.bookings.filter(booking => booking.reference === reference);
    const token = {kind: 'booking', holder: reference, expiresAt: 0, serial: 1} as const;
    const next = findNextFlight(world, token);
    if (!next) throw new Error('No flight');
    if (left) world.clockOffset = Date.parse(next.flight.scheduledTimeDeparture) - Date.now() - left;
    if (isCheckedIn) for (const place of next.flight.places) place.checkInStatus = 'CheckedIn';
    if (isPaying) beginPayment(openSession(world, next.booking), 'iDEAL');
    expect(describeNextFlight(world, next).isEligibleForFlyAhead).toBe(isChangeFree);
    const {offers = []} = recommendExtras(world, next);
    expect(offers.map(({ancillaryOffer}) => ancillaryOffer?.name)).toEqual(extras);
  },
);

import 'fake-indexeddb/auto';
import {playSandbox} from '../../../tools/jest/playSandbox';
import {getCheckInFromApi, getLogoutUserStoredCheckInFromBookingReferance} from '../../checkin/checkInSlice';
import {BOUND_TYPE} from '../../common/enums';
import {getLocaleOfTag} from '../../common/localeTags';
import {getBookingDetailsData} from '../../content/pages/bookingDetail';
import {setLocale} from '../../core/store/localizationSlice';
import {createSessionFromApi} from '../../shopping/shoppingSlice';
import {INITIAL_SELECTED_TRIP} from '../myTripsSlice';
import {findCheckInFlight, getCheckInBadge, getCheckInButtons} from './checkInCard';
import {getFlightOfBound, getSales, isPaymentDue, isTooLateForAddOns} from './sales';

const {OUTBOUND, INBOUND} = BOUND_TYPE;

beforeEach(() => {
  jest.useFakeTimers({
    now: new Date('2026-06-10T12:00:00+02:00'),
    doNotFake: ['queueMicrotask', 'nextTick', 'setImmediate', 'setTimeout', 'clearTimeout', 'performance'],
  });
});

/** What the page of a booking says of one of its flights. */
const read = async (bookingReference: string, bound: BOUND_TYPE) => {
  const {store, signIn, lookUp, world} = playSandbox();
  const {dispatch, getState} = store;
  dispatch(setLocale(getLocaleOfTag('en-EU')));
  await dispatch(getBookingDetailsData());
  const isOwn = world.bookings.some(
    ({reference, accounts}) => reference === bookingReference && accounts.length,
  );
  if (isOwn) await signIn();
  else lookUp(bookingReference);
  const {tripWillBeStored} = getState().myTrips;
  const selectedTrip = {...INITIAL_SELECTED_TRIP, bookingReference};
  await dispatch(createSessionFromApi({selectedTrip, isSearchWithLoginToken: isOwn}));
  if (isOwn) await dispatch(getCheckInFromApi());
  else await dispatch(getLogoutUserStoredCheckInFromBookingReferance(tripWillBeStored));

  const {shopping, checkIn, kontentAI} = getState();
  const {data: session} = shopping.session;
  const flight = getFlightOfBound(session, bound);
  if (!flight) return undefined;
  const list = isOwn ? checkIn.checkIn : checkIn.logoutUserStoredCheckInData;
  const checkInFlight = findCheckInFlight(list, bookingReference, flight);
  const {seats, cabinLuggage, holdLuggage, lounge} = getSales(session, flight, checkInFlight);
  const offers = Object.entries({seats, cabinLuggage, holdLuggage, lounge});
  return {
    badge: checkInFlight && getCheckInBadge(checkInFlight, kontentAI.bookingDetail.data).text,
    buttons: checkInFlight && getCheckInButtons(checkInFlight, isPaymentDue(session)),
    sold: offers.flatMap(([name, {hasButton}]) => (hasButton ? name : [])),
    soldOut: offers.flatMap(([name, sales]) => ('isSoldOut' in sales && sales.isSoldOut ? name : [])),
    hasLoungeTab: lounge.isShown,
    isTooLate: isTooLateForAddOns(checkInFlight),
  };
};

const ALL = ['seats', 'cabinLuggage', 'holdLuggage', 'lounge'];

test.each([
  {
    reference: 'RT7M4K',
    bound: OUTBOUND,
    says: {badge: 'Check-in opens in 21 days', buttons: {hasPassButton: false}, sold: ALL, soldOut: []},
  },
  {
    reference: 'RT7M4K',
    bound: INBOUND,
    says: {badge: undefined, buttons: undefined, soldOut: ['cabinLuggage', 'lounge']},
  },
  {
    reference: 'OW2T9P',
    bound: OUTBOUND,
    says: {badge: '1 of 2 checked in', buttons: {primary: 'checkIn', hasPassButton: true}, sold: ALL},
  },
  {reference: 'OW2T9P', bound: INBOUND, says: undefined},
  {
    reference: 'MD5X8Q',
    bound: INBOUND,
    says: {badge: '2 of 2 checked in', buttons: {primary: 'boardingPass'}, sold: [], isTooLate: true},
  },
  {reference: 'MD5X8Q', bound: OUTBOUND, says: {badge: undefined, sold: []}},
  {
    reference: 'DR6H2N',
    bound: OUTBOUND,
    says: {badge: '0 of 1 checked in', buttons: {primary: 'closed'}, sold: [], isTooLate: true},
  },
  {
    reference: 'DR6H2N',
    bound: INBOUND,
    says: {
      buttons: {primary: 'checkIn', hasPassButton: false},
      sold: ['seats', 'cabinLuggage', 'holdLuggage'],
      hasLoungeTab: true,
    },
  },
  {
    reference: 'AC3L7V',
    bound: OUTBOUND,
    says: {badge: '2 of 3 checked in', buttons: {primary: 'closed', hasPassButton: true}, sold: []},
  },
  {
    reference: 'PY8D5F',
    bound: INBOUND,
    says: {badge: 'Check-in opens tomorrow', buttons: {hasPassButton: false}, sold: []},
  },
  {reference: 'PP2G6S', bound: INBOUND, says: {badge: 'Check-in opens at 13:00', sold: []}},
  {
    reference: 'SC4J8R',
    bound: OUTBOUND,
    says: {badge: '0 of 1 checked in', buttons: {hasPassButton: false}, hasLoungeTab: false},
  },
])('flight $bound of $reference', async ({reference, bound, says}) => {
  const said = await read(reference, bound);
  if (says) expect(said).toMatchObject(says);
  else expect(said).toBeUndefined();
});

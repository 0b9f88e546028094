/*
 * Makes the open app do one call that is refused with 403, to see how it deals with a token that
 * is no longer accepted. Each refusal pairs the address with the kind of token it is about.
 */
import {button, note, phone, readWorld, setNextAnswer} from '../kit.js';

/* The number is that of the kind of token in the app. A guest's calls need a booking. */
const REFUSALS = {
  'a log-in (sign in first)': {path: '/customer-profile/v3/my/bookings', tokenKind: 'login', tokenType: 0},
  'a payment': {path: '/payment/v2/methods', tokenKind: 'booking', tokenType: 2},
  'a booking': {path: '/check-in/v1/my/flights', tokenKind: 'booking', tokenType: 2},
  'the phone itself': {path: '/route-search/v1/airports', tokenKind: 'device', tokenType: 3},
};

/**
 * The refusal must be in place before the app is told to call, or the call would get its normal
 * answer.
 */
const refuse = async ({path, tokenKind, tokenType}) => {
  await setNextAnswer({path, tokenKind, status: 403, count: 1});
  const [{reference, passengers, flights}] = (await readWorld()).bookings;
  const trip = {
    bookingReference: reference,
    lastName: passengers[0].lastName,
    flightDate: flights[0].scheduledTimeDeparture.slice(0, 10),
  };
  // Only a booking token brings a trip, taken from the first booking; for the phone itself just
  // the path and type 3 are sent.
  phone.postMessage({call: {path, tokenType, ...(tokenKind === 'booking' && {trip})}});
};

export const refusals = {
  title: 'Refuse a call of the open app',
  show: () => [
    ...Object.entries(REFUSALS).map(([name, refusal]) => button(`Refuse ${name}`, () => refuse(refusal))),
    note('The app says so a second later.'),
  ],
};

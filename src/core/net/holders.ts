import type {StoredTrip} from '../store/featureActions';
import type {RootState} from '../store/RootState';
import {getAllowedKinds} from './TokenProvider';
import {TOKEN_TYPE} from './tokenTypes';

/** Who a token of each kind would stand for: the person signed in, and the booking that a guest keeps or that a call names. */
export type Holders = Partial<Record<TOKEN_TYPE, string>>;

export const getHolders = (
  {auth: {tokens}, myTrips}: RootState,
  {bookingReference, lastName, flightDate} = myTrips.tripWillBeStored,
): Holders => {
  const hasBooking = bookingReference && lastName && flightDate;
  return {
    [TOKEN_TYPE.ACCESS]: tokens.isLoggedIn ? String(tokens.signInCount) : undefined,
    // With its flight on another day it is the same booking.
    [TOKEN_TYPE.BBL]: hasBooking ? JSON.stringify([bookingReference, lastName]) : undefined,
  };
};

export const hasGone = (kind: TOKEN_TYPE, before: Holders = {}, now: Holders = {}) =>
  before[kind] !== undefined && before[kind] !== now[kind];

type TokenDemand = {specificTokenType?: TOKEN_TYPE; excludeTokenTypes?: TOKEN_TYPE[]; booking?: StoredTrip};

/**
 * Calls in flight with an equal key are one. Another body is another wish, and an address like "/my/flights"
 * has another answer for each person and booking, so these belong to the key.
 */
export const getMergeKey = (
  method: string,
  url: string,
  body: unknown,
  {specificTokenType, excludeTokenTypes, booking}: TokenDemand,
  holders: Holders,
) => {
  const kinds = getAllowedKinds(specificTokenType, excludeTokenTypes);
  return `${method}:${url} ${JSON.stringify([kinds.map(kind => [kind, holders[kind]]), booking, body])}`;
};

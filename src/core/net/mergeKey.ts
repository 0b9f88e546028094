import type {RootState} from '../store/RootState';
import {getAllowedKinds} from './TokenProvider';
import {TOKEN_TYPE} from './tokenTypes';

type TokenDemand = {specificTokenType?: TOKEN_TYPE; excludeTokenTypes?: TOKEN_TYPE[]};

/**
 * Calls in flight with an equal key are one. An address like "/my/flights" has another answer for each
 * person and booking, so the key also tells for whom the call goes out.
 */
export const getMergeKey = (
  method: string,
  url: string,
  {specificTokenType, excludeTokenTypes}: TokenDemand,
  {auth: {tokens}, myTrips}: RootState,
) => {
  const {bookingReference, lastName, flightDate} = myTrips.tripWillBeStored;
  const holders = getAllowedKinds(specificTokenType, excludeTokenTypes).map(kind => {
    if (kind === TOKEN_TYPE.ACCESS) return [kind, tokens.isLoggedIn && tokens.signInCount];
    return kind === TOKEN_TYPE.BBL ? [kind, bookingReference, lastName, flightDate] : [kind];
  });
  return `${method}:${url} ${JSON.stringify(holders)}`;
};

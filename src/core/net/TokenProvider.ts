import type {StoredTrip} from '../store/featureActions';
import {type FoundToken, getToken, refreshAccessToken} from './tokenAccess';
import {TOKEN_TYPE} from './tokenTypes';

/** All absent when there is no token of an allowed kind, unless the last of them was refused. */
export type BestToken = FoundToken & {type?: TOKEN_TYPE};

/** The kinds that a call can carry, the best first. */
const KINDS = [TOKEN_TYPE.ACCESS, TOKEN_TYPE.BBL, TOKEN_TYPE.DEVICE];

export const getAllowedKinds = (specificKind?: TOKEN_TYPE, excludedKinds: TOKEN_TYPE[] = []) =>
  specificKind === undefined ? KINDS.filter(kind => !excludedKinds.includes(kind)) : [specificKind];

/** Knows which bearer token goes with a call. */
export class TokenProvider {
  refreshAccessToken = refreshAccessToken;

  async getBestToken(
    specificKind?: TOKEN_TYPE,
    excludedKinds?: TOKEN_TYPE[],
    booking?: StoredTrip,
  ): Promise<BestToken> {
    let refused: BestToken = {};
    for (const type of getAllowedKinds(specificKind, excludedKinds)) {
      const found = await getToken(type, booking);
      if (found.token) return {...found, type};
      refused = found.refusal ? {...found, type} : {};
    }
    return refused;
  }
}

import {resetTokenForPublicDataWithBookingReference} from '../store/authActions';
import {getStore} from '../store/connectedStore';
import {
  getAccessTokenWithBookingReference,
  getAccessTokenWithDeviceId,
  getAccessTokenWithLogin,
} from './tokenAccess';
import {getAccessTokenByRefreshToken} from './tokenOperations';
import {getWithLoginTokensValidation, isUsable} from './tokens';
import {TOKEN_TYPE} from './tokenTypes';

/** Both absent when there is no token of an allowed kind. */
export type BestToken = {token?: string; type?: TOKEN_TYPE};

/** The kinds that a call can carry, the best first. */
const KINDS = [TOKEN_TYPE.ACCESS, TOKEN_TYPE.BBL, TOKEN_TYPE.DEVICE];

export const getAllowedKinds = (specificKind?: TOKEN_TYPE, excludedKinds: TOKEN_TYPE[] = []) =>
  specificKind === undefined ? KINDS.filter(kind => !excludedKinds.includes(kind)) : [specificKind];

/** Knows which bearer token goes with a call, and how to come by it. */
export class TokenProvider {
  private refreshPromise?: Promise<string | undefined>;

  resetBBLTokenState() {
    getStore().dispatch(resetTokenForPublicDataWithBookingReference());
  }

  async getBBLToken(): Promise<string | undefined> {
    const {auth, myTrips} = getStore().getState();
    const {bookingReference, flightDate, lastName} = myTrips.tripWillBeStored;
    const {data, payload: key} = auth.tokens.public.withBookingReference;
    const isSameBooking =
      key.bookingReference === bookingReference && key.flightDate === flightDate && key.lastName === lastName;
    if (isSameBooking && isUsable(data)) return data.token;
    if (!isSameBooking && key.bookingReference && key.flightDate && key.lastName) this.resetBBLTokenState();
    return bookingReference && flightDate && lastName
      ? getAccessTokenWithBookingReference({bookingReference, flightDate, lastName})
      : undefined;
  }

  async getToken(kind: TOKEN_TYPE): Promise<string | undefined> {
    if (kind === TOKEN_TYPE.ACCESS) return getAccessTokenWithLogin();
    if (kind === TOKEN_TYPE.BBL) return this.getBBLToken();
    if (kind === TOKEN_TYPE.DEVICE) return getAccessTokenWithDeviceId();
    return undefined;
  }

  async getBestToken(specificKind?: TOKEN_TYPE, excludedKinds?: TOKEN_TYPE[]): Promise<BestToken> {
    for (const type of getAllowedKinds(specificKind, excludedKinds)) {
      const token = await this.getToken(type);
      if (token) return {token, type};
    }
    return {};
  }

  /**
   * Once for all who ask while it runs. Gives nothing when the user has to sign in again, and fails when there
   * was no answer.
   */
  refreshAccessToken() {
    this.refreshPromise ??= this.refresh().finally(() => {
      this.refreshPromise = undefined;
    });
    return this.refreshPromise;
  }

  private async refresh() {
    const {getState, dispatch} = getStore();
    if (!getWithLoginTokensValidation(getState()).isRefreshTokenValid) return undefined;
    const outcome = await dispatch(getAccessTokenByRefreshToken());
    if (getAccessTokenByRefreshToken.fulfilled.match(outcome)) return outcome.payload.access.token;
    if (outcome.payload) return undefined;
    throw new Error(outcome.error.message);
  }
}

import {resetTokenForPublicDataWithBookingReference} from '../store/authActions';
import {getStore} from '../store/connectedStore';
import type {StoredTrip} from '../store/featureActions';
import {HTTPCodes} from './httpConstants';
import {
  askForBookingToken,
  type BookingToken,
  getAccessTokenWithDeviceId,
  getAccessTokenWithLogin,
} from './tokenAccess';
import {getAccessTokenByRefreshToken} from './tokenOperations';
import {getWithLoginTokensValidation, isUsable} from './tokens';
import {TOKEN_TYPE} from './tokenTypes';

/** All absent when there is no token of an allowed kind, unless the last of them was refused. */
export type BestToken = BookingToken & {type?: TOKEN_TYPE};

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

  /** Of the booking that a guest keeps, or of another one. */
  private async findBookingToken(booking?: StoredTrip): Promise<BookingToken> {
    const {auth, myTrips} = getStore().getState();
    const {bookingReference, flightDate, lastName} = booking ?? myTrips.tripWillBeStored;
    const {data, payload: key} = auth.tokens.public.withBookingReference;
    const isSameBooking =
      key.bookingReference === bookingReference && key.flightDate === flightDate && key.lastName === lastName;
    if (isSameBooking && isUsable(data)) return {token: data.token};
    if (!isSameBooking && key.bookingReference && key.flightDate && key.lastName) this.resetBBLTokenState();
    return bookingReference && flightDate && lastName
      ? askForBookingToken({bookingReference, flightDate, lastName})
      : // A key that is not whole belongs to no booking.
        {refusal: booking && HTTPCodes.WRONG_CREDENTIALS};
  }

  async getBBLToken(): Promise<string | undefined> {
    return (await this.findBookingToken()).token;
  }

  async getToken(kind: TOKEN_TYPE): Promise<string | undefined> {
    if (kind === TOKEN_TYPE.ACCESS) return getAccessTokenWithLogin();
    if (kind === TOKEN_TYPE.BBL) return this.getBBLToken();
    if (kind === TOKEN_TYPE.DEVICE) return getAccessTokenWithDeviceId();
    return undefined;
  }

  async getBestToken(
    specificKind?: TOKEN_TYPE,
    excludedKinds?: TOKEN_TYPE[],
    booking?: StoredTrip,
  ): Promise<BestToken> {
    let refused: BestToken = {};
    for (const type of getAllowedKinds(specificKind, excludedKinds)) {
      const {token, refusal} =
        type === TOKEN_TYPE.BBL ? await this.findBookingToken(booking) : {token: await this.getToken(type)};
      if (token) return {token, type};
      refused = refusal ? {refusal, type} : {};
    }
    return refused;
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

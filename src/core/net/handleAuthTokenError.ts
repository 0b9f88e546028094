import {
  resetTokenForPublicDataWithBookingReference,
  resetTokenForPublicDataWithDeviceId,
  resetTokensForPrivateData,
} from '../store/authActions';
import {getStore} from '../store/connectedStore';
import {setError} from '../store/errorSlice';
import {resetCheckInStoredTrip, resetStoredTrip} from '../store/featureActions';
import {TOKEN_TYPE} from './tokenTypes';

/** What a token stood for, and goes with it. */
const RESETS = {
  [TOKEN_TYPE.ACCESS]: [resetTokensForPrivateData],
  [TOKEN_TYPE.BBL]: [resetTokenForPublicDataWithBookingReference, resetStoredTrip, resetCheckInStoredTrip],
  [TOKEN_TYPE.DEVICE]: [resetTokenForPublicDataWithDeviceId],
};

const PAYMENT_PATH = '/payment';
const BOOKING_PATHS = [
  '/recommendations',
  '/boarding-pass',
  '/check-in',
  '/my/bookings',
  PAYMENT_PATH,
  '/fly-ahead',
  '/shopping',
];

/**
 * The one reaction to a refused token. The user hears of it, and `true` comes back, unless it was a
 * booking's token on an address that has nothing to do with the booking: another kind may do there.
 */
export const handleAuthTokenError = (
  code: number,
  message: string,
  tokenType?: TOKEN_TYPE,
  url = '',
): boolean => {
  if (tokenType === undefined || tokenType === TOKEN_TYPE.REFRESH) return false;
  const {dispatch} = getStore();
  for (const reset of RESETS[tokenType]) dispatch(reset());
  if (tokenType === TOKEN_TYPE.BBL && !BOOKING_PATHS.some(path => url.includes(path))) return false;
  const payment = tokenType === TOKEN_TYPE.DEVICE ? {} : {isPaymentError: url.includes(PAYMENT_PATH)};
  dispatch(setError({code, message, tokenType, ...payment}));
  return true;
};

import {EnvironmentKey, getEnvironmentValue} from '../../common/environment';
import type {LocaleData} from '../../common/localeTags';
import type {BoardingPassRequest} from '../boardingPassSlice';

/** A page to look at, or what the wallet of an iPhone or of an Android phone takes. */
export type BoardingPassFormat = 'html' | 'PassBook' | 'Google';

export const getBoardingPassAddress = (
  {bookingReference, flightId, passengerNumber}: BoardingPassRequest,
  format: BoardingPassFormat,
  {languageCode, countryCode}: Partial<LocaleData>,
) => {
  const [booking, flight] = [bookingReference, flightId].map(encodeURIComponent);
  const passenger = `bookings/${booking}/flights/${flight}/passengers/${passengerNumber}`;
  const query = new URLSearchParams({
    boardingPassType: format,
    locale: `${languageCode}-${countryCode}`,
  });
  const backend = getEnvironmentValue(EnvironmentKey.SHARED_API_BASE_URL);
  return `${backend}/boarding-pass/v1/${passenger}/boarding-pass?${query}`;
};

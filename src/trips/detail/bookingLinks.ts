import {EnvironmentKey, getEnvironmentValue} from '../../common/environment';
import {EMPTY_STRING} from '../../common/general';

const CHANGE_BOOKING_KEYS: Partial<Record<string, EnvironmentKey>> = {
  nl: EnvironmentKey.CHANGE_BOOKING_URL_NL,
  fr: EnvironmentKey.CHANGE_BOOKING_URL_FR,
};

/** The page of the airline where a booking is changed. */
export const getEditBookingURL = (bookingReference?: string, languageCode = EMPTY_STRING) => {
  if (!bookingReference) return EMPTY_STRING;
  const key = CHANGE_BOOKING_KEYS[languageCode] ?? EnvironmentKey.CHANGE_BOOKING_URL_EN;
  return (getEnvironmentValue(key) ?? EMPTY_STRING).replace('<bookingNumber>', () =>
    encodeURIComponent(bookingReference),
  );
};

/** Where a ticket is sold to somebody else. */
export const getResellTicketURL = (languageCode = EMPTY_STRING) => {
  const base = getEnvironmentValue(EnvironmentKey.FAIRLYNE_URL);
  return base ? base + languageCode : EMPTY_STRING;
};

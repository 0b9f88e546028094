import {EnvironmentKey, getEnvironmentValue} from '../../common/environment';

/**
 * The address of the airline's check-in for a booking, if the build names one. It leads there by way of a
 * page that ends whatever the site remembers of a booking before.
 */
export const getCheckInURL = (languageTag: string, bookingReference: string) => {
  const template = getEnvironmentValue(EnvironmentKey.CHECKIN_BASE_URL) ?? '';
  const address =
    languageTag && bookingReference
      ? template
          .replaceAll('<languageCode>', () => encodeURIComponent(languageTag))
          .replaceAll('<bookingRef>', () => encodeURIComponent(bookingReference))
      : template;
  try {
    const {origin, pathname, search} = new URL(address);
    return `${origin}/api/session/abandonsession?returnUrl=${encodeURIComponent(pathname + search)}`;
  } catch {
    return undefined;
  }
};

/** Where the site goes once somebody has checked in, in each of its languages. */
const CHECKIN_CONFIRM_CALLBACK = [
  ...['en-NL', 'en-UK', 'en-EU'].map(tag => `${tag}/my-korbelund/check-in/BoardingPasses/`),
  '/en-FR/my-korbelund/check-in/BoardingPasses/',
  ...['nl-NL', 'nl-BE'].map(tag => `/${tag}/mijn-korbelund/inchecken/BoardingPasses/`),
  ...['fr-FR', 'fr-BE'].map(tag => `/${tag}/mon-korbelund/enregistrement/BoardingPasses/`),
];

export const isCheckInSuccessURLMatched = (url: string) =>
  CHECKIN_CONFIRM_CALLBACK.some(fragment => url.includes(fragment));

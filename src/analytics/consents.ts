import {CONSENT_NAME} from '../common/enums';
import {firebaseAnalytics} from '../platform/firebaseAnalytics';

/** As the device record lists them. */
type Consents = readonly {name: string; value: boolean}[];

/** What is not listed was not allowed. */
export const isGranted = (consents: Consents, consent: CONSENT_NAME) =>
  consents.find(({name}) => name === consent)?.value === true;

/** Such as "provided|preferences,statistics". */
export const generateConsentStringFromKrContents = (consents: Consents) => {
  const granted = consents.filter(({value}) => value === true).map(({name}) => name);
  return `provided|${granted.join(',')}`;
};

/** Lets Firebase collect no more than the traveller allows. To be called with each list, the empty one included. */
export const manageFirebaseConsent = async (consents: Consents) => {
  const isAnyGranted = Object.values(CONSENT_NAME).some(consent => isGranted(consents, consent));
  const isForMarketing = isGranted(consents, CONSENT_NAME.MARKETING);
  try {
    await firebaseAnalytics.setAnalyticsCollectionEnabled(isAnyGranted);
    if (!isAnyGranted) return;
    await firebaseAnalytics.setConsent({
      analytics_storage: true,
      ad_storage: isForMarketing,
      ad_user_data: isForMarketing,
      ad_personalization: isForMarketing,
    });
  } catch {
    // The next list tries again.
  }
};

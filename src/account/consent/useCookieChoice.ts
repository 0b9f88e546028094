import {useState} from 'react';
import {reportPress} from '../../analytics/reportPress';
import {useAnalyticsEvents} from '../../analytics/useAnalyticsEvents';
import {COMPONENT_ID} from '../../common/componentIds';
import type {CONSENT_NAME} from '../../common/enums';
import type {CookiePreferences} from '../../core/store/authState';
import {firebaseAnalytics} from '../../platform/firebaseAnalytics';
import type {CookiePermissionPayload} from './cookieSheet.types';

const ALL: CookiePreferences = {preferences: true, statistics: true, marketing: true};

const allowFirebase = async () => {
  try {
    await firebaseAnalytics.setAnalyticsCollectionEnabled(true);
    await firebaseAnalytics.setConsent({
      analytics_storage: true,
      ad_storage: true,
      ad_user_data: true,
      ad_personalization: true,
    });
  } catch {
    // The device record brings it again.
  }
};

/** The boxes of the cookie sheet, and what its buttons do with them. */
export const useCookieChoice = (payload: CookiePermissionPayload, hideSheet: () => void) => {
  const {krConsentsCookies, cookieBannerDto, onSavePreferences, onContinueWithoutAcceptingCookies} = payload;
  const {buttons} = cookieBannerDto;
  const {acceptAllCookiesEvent, saveCookiesEvent, acceptNoCookiesEvent} = useAnalyticsEvents();
  const [choice, setChoice] = useState<CookiePreferences>({...ALL, ...krConsentsCookies});

  /** The banner's own event comes first: it sets the screen that the press is reported on. */
  const handleOnSavePreferences = (isAllAccepted: boolean) => {
    onSavePreferences(isAllAccepted ? ALL : choice);
    // A choice that was made before is no new answer, and Firebase follows the record then.
    if (krConsentsCookies) return;
    if (!isAllAccepted) return saveCookiesEvent(buttons.saveSettings);
    acceptAllCookiesEvent(buttons.acceptAllCookies);
    allowFirebase();
  };

  return {
    choice,
    toggle: (name: CONSENT_NAME.STATISTICS | CONSENT_NAME.MARKETING) =>
      setChoice({...choice, [name]: !choice[name]}),
    save: (isAllAccepted: boolean, label: string, componentId: string) => {
      handleOnSavePreferences(isAllAccepted);
      reportPress(label, componentId);
    },
    handleContinueWithoutAcceptingPress: () => {
      hideSheet();
      onContinueWithoutAcceptingCookies?.();
      acceptNoCookiesEvent(buttons.continueWithoutAccepting);
      reportPress(
        buttons.continueWithoutAccepting,
        COMPONENT_ID.cookiePreferences.CONTINUE_WITHOUT_ACCEPTING,
      );
    },
  };
};

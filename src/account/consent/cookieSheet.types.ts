import type {ContentStatusEnum} from '../../common/enums';
import type {CookieBannerDTO} from '../../content/pages/cookieBanner';
import type {CookiePreferences} from '../../core/store/authState';

export enum CookieBottomSheetType {
  /** As tall as the screen from the start. */
  ONBOARDING,
  CONSENT_MANAGER,
}

export type CookiePermissionPayload = {
  title: string;
  cookieBannerDto: CookieBannerDTO;
  cookieBottomSheetType: CookieBottomSheetType;
  /** Why a choice that was made before is shown again. */
  consentStatus?: ContentStatusEnum;
  /** That choice. */
  krConsentsCookies?: Partial<CookiePreferences>;
  /** Its opener hides the sheet. */
  onSavePreferences: (preferences: CookiePreferences) => void;
  onContinueWithoutAcceptingCookies?: () => void;
  /** Once it has gone, answered or not. */
  onClose?: () => void;
};

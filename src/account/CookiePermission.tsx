/*
 * Shows the sheet of type COOKIE_PERMISSION, taking its title from the payload that was handed
 * over when the sheet was opened.
 */
import type {CookiePreferences} from '../core/store/authState';
import {SheetComingLater} from '../ui/components/SheetComingLater';
import {BottomSheetType} from '../ui/controls/SheetPayloads';
import {useBottomSheetV2} from '../ui/controls/useBottomSheetV2';

export type CookiePermissionPayload = {
  title: string;
  onSavePreferences: (preferences: CookiePreferences) => void;
  onContinueWithoutAcceptingCookies?: () => void;
  onClose?: () => void;
};

export const CookiePermission = () => {
  const {payload} = useBottomSheetV2(BottomSheetType.COOKIE_PERMISSION);
  return <SheetComingLater title={payload.title} />;
};

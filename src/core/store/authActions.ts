import {createAction} from '@reduxjs/toolkit';
import {SLICE_NAME} from './sliceNames';

/** Actions of `auth` that its own operations dispatch: the slice imports those, so they stand apart from it. */

export const resetTokensForPrivateData = createAction(`${SLICE_NAME.AUTH}/resetTokensForPrivateData`);
/** Follows by itself whatever has signed somebody out. */
export const personLeft = createAction(`${SLICE_NAME.AUTH}/personLeft`);
export const resetTokenForPublicDataWithDeviceId = createAction(
  `${SLICE_NAME.AUTH}/resetTokenForPublicDataWithDeviceId`,
);
export const resetTokenForPublicDataWithBookingReference = createAction(
  `${SLICE_NAME.AUTH}/resetTokenForPublicDataWithBookingReference`,
);
export const setIsInitializedAppCheck = createAction<boolean>(`${SLICE_NAME.AUTH}/setIsInitializedAppCheck`);

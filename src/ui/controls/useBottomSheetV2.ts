import {useCallback} from 'react';
import {hideSheet, useShownSheets} from './bottomSheets';
import type {BottomSheetId} from './SheetPayloads';

/** For the sheet of that id: what it was opened with, and how it closes itself. */
export const useBottomSheetV2 = <Id extends BottomSheetId>(id: Id) => {
  const payload = useShownSheets()[id]?.payload;
  return {payload, hideSheet: useCallback(() => hideSheet(id), [id])};
};

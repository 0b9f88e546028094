import {useCallback, useContext} from 'react';
import {hideSheet, SheetContext} from './bottomSheets';
import type {BottomSheetId, SheetPayloads} from './SheetPayloads';

/** For the sheet of that id: what it was opened with, and how it closes itself. */
export const useBottomSheetV2 = <Id extends BottomSheetId>(id: Id) => {
  const payload = useContext(SheetContext).payload as SheetPayloads[Id];
  return {payload, hideSheet: useCallback(() => hideSheet(id), [id])};
};

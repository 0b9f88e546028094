/*
 * Puts a payload under the id of a sheet, then renders a small component that looks up the same id
 * and hands what it finds to the sheet through its context. As long as nothing stands under the
 * id, nothing is drawn.
 */
import type {Store} from '@reduxjs/toolkit';
import {render} from '@testing-library/react';
import type {ComponentType} from 'react';
import {Provider} from 'react-redux';
import {SpokenLanguageProvider} from '../../src/ui/controls/speech/SpokenLanguage';
import {SheetContext, showSheet, useShownSheets} from '../../src/ui/controls/windows/bottomSheets';
import type {BottomSheetId, SheetPayloads} from '../../src/ui/controls/windows/SheetPayloads';

/** Opens a sheet by itself, without the window around it. */
export const openSheet = <Id extends BottomSheetId>(
  store: Store,
  id: Id,
  Sheet: ComponentType,
  payload: SheetPayloads[Id],
) => {
  const Shown = () => {
    const sheet = useShownSheets()[id];
    return (
      sheet && (
        <SheetContext value={sheet}>
          <Sheet />
        </SheetContext>
      )
    );
  };
  // Comes before the render, so no mounted component has to be updated by it.
  showSheet(id, payload);
  render(
    <Provider store={store}>
      <SpokenLanguageProvider>
        <Shown />
      </SpokenLanguageProvider>
    </Provider>,
  );
};

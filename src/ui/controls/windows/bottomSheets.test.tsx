/*
 * Tries the sheet store with its provider, with a bare hook, and a sheet given straight to the
 * context. The store lives in its module and outlasts a test: the second one ends with its sheet
 * still open, so a test that is added later and uses the store starts with that.
 */
import {act, fireEvent, render, renderHook, screen} from '@testing-library/react';
import type {ContextType} from 'react';
import {DropdownFieldSelector} from '../fields/DropdownFieldSelector';
import {Text} from '../texts/Text';
import {BottomSheet} from './BottomSheet';
import {hideSheet, SheetContext, showSheet, useShownSheets} from './bottomSheets';
import {BottomSheetType} from './SheetPayloads';
import {SheetProvider} from './SheetProvider';

const {DROPDOWN_FIELD_SELECTOR} = BottomSheetType;

test('a sheet that two presses ask for keeps its name, and the back button closes it', () => {
  const onClose = jest.fn();
  render(<SheetProvider sheets={{[DROPDOWN_FIELD_SELECTOR]: DropdownFieldSelector}} />);
  // The second call brings a new payload but keeps the opening, the label and whether it can be
  // closed, since the shown entry is spread into the new one.
  for (const title of ['Bags', 'Bags'])
    act(() => showSheet(DROPDOWN_FIELD_SELECTOR, {title, options: [], onOptionSelected: () => {}, onClose}));
  expect(screen.getByRole('dialog', {name: 'Bags'})).toBeTruthy();
  fireEvent.keyUp(document.body, {key: 'Escape'});
  expect(onClose).toHaveBeenCalledTimes(1);
});

test('a sheet that is asked for while it leaves has closed, and is a new one', () => {
  const onClose = jest.fn();
  const {result} = renderHook(useShownSheets);
  const open = () => {
    act(() =>
      showSheet(DROPDOWN_FIELD_SELECTOR, {title: '', options: [], onOptionSelected: () => {}, onClose}),
    );
    return result.current[DROPDOWN_FIELD_SELECTOR];
  };
  const first = open();
  expect(open()?.opening).toBe(first?.opening);
  act(() => hideSheet(DROPDOWN_FIELD_SELECTOR));
  // Hiding only marks the sheet. The callback belongs to dropSheet, and no provider is here to get
  // that far.
  expect(onClose).not.toHaveBeenCalled();
  // Here showSheet drops the leaving one first, which gives the single onClose call and a fresh
  // opening.
  const second = open();
  expect(second?.isLeaving).toBe(false);
  expect(second?.opening).not.toBe(first?.opening);
  expect(onClose).toHaveBeenCalledTimes(1);
});

test('a sheet that leaves does not show what its last press has set going', () => {
  const draw = (isLeaving: boolean, text: string) => (
    <SheetContext value={{id: DROPDOWN_FIELD_SELECTOR, isLeaving} as ContextType<typeof SheetContext>}>
      <BottomSheet title="Airports">
        <Text text={text} />
      </BottomSheet>
    </SheetContext>
  );
  const {rerender} = render(draw(false, 'Amsterdam'));
  rerender(draw(false, 'Faro'));
  rerender(draw(true, 'Loading'));
  expect(screen.getByText('Faro')).toBeTruthy();
});

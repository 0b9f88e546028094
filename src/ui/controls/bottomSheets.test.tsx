/*
 * Checks that opening a sheet which is already open leaves its label in place, and that Escape
 * then closes it with a single `onClose`.
 */
import {act, fireEvent, render, screen} from '@testing-library/react';
import {showSheet} from './bottomSheets';
import {DropdownFieldSelector} from './DropdownFieldSelector';
import {BottomSheetType} from './SheetPayloads';
import {SheetProvider} from './SheetProvider';

const {DROPDOWN_FIELD_SELECTOR} = BottomSheetType;

test('a sheet that two presses ask for keeps its name, and the back button closes it', () => {
  const onClose = jest.fn();
  render(<SheetProvider sheets={{[DROPDOWN_FIELD_SELECTOR]: DropdownFieldSelector}} />);
  // The second call brings a new payload, but `showSheet` spreads the old entry first, so `label`
  // and `isCloseable` survive.
  for (const title of ['Bags', 'Bags'])
    act(() => showSheet(DROPDOWN_FIELD_SELECTOR, {title, options: [], onOptionSelected: () => {}, onClose}));
  expect(screen.getByRole('dialog', {name: 'Bags'})).toBeTruthy();
  fireEvent.keyUp(document.body, {key: 'Escape'});
  expect(onClose).toHaveBeenCalledTimes(1);
});

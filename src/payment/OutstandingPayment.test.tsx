import {act, fireEvent, render, screen} from '@testing-library/react';
import {showSheet} from '../ui/controls/windows/bottomSheets';
import {BottomSheetType} from '../ui/controls/windows/SheetPayloads';
import {SheetProvider} from '../ui/controls/windows/SheetProvider';
import {OutstandingPayment} from './OutstandingPayment';

const {OUTSTANDING_PAYMENT} = BottomSheetType;

test.each([
  {button: 'Pay now', payments: 1},
  {button: 'Close', payments: 0},
])('"$button" closes the sheet and leads to $payments payments', async ({button, payments}) => {
  const onPressButton = jest.fn();
  const onClose = jest.fn();
  render(<SheetProvider sheets={{[OUTSTANDING_PAYMENT]: OutstandingPayment}} />);
  const texts = {title: 'Something is due', description: '', buttonLabel: 'Pay now'};
  act(() => showSheet(OUTSTANDING_PAYMENT, {...texts, onPressButton, onClose}));
  fireEvent.click(await screen.findByRole('button', {name: button}));
  expect(onPressButton).toHaveBeenCalledTimes(payments);
  expect(onClose).toHaveBeenCalledTimes(1);
});

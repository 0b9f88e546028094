/*
 * Opens the luggage sheet in a real provider and follows a link in its text, to see that the link
 * reaches the navigation it was given and that the sheet closes.
 */
import {act, fireEvent, render, screen, waitFor} from '@testing-library/react';
import {showSheet} from '../../ui/controls/windows/bottomSheets';
import {BottomSheetType} from '../../ui/controls/windows/SheetPayloads';
import {SheetProvider} from '../../ui/controls/windows/SheetProvider';
import {CabinLuggageInfo} from './CabinLuggageInfo';

const {CABIN_LUGGAGE_INFO} = BottomSheetType;
const area = {title: 'Bag', header: '40 × 30 × 20 cm'};

test('a link opens on the screen below, and the sheet makes way', async () => {
  const dispatch = jest.fn();
  render(<SheetProvider sheets={{[CABIN_LUGGAGE_INFO]: CabinLuggageInfo}} />);
  act(() =>
    showSheet(CABIN_LUGGAGE_INFO, {
      title: 'Cabin luggage',
      infoText: '<p><a href="https://korbelund.example/luggage">All about luggage</a></p>',
      firstInfoArea: area,
      secondInfoArea: area,
      navigation: {dispatch},
    }),
  );
  // The sheet may not be drawn at once, so this waits for the link.
  fireEvent.click(await screen.findByText('All about luggage'));
  // Looks for the address anywhere in the calls, which leaves the shape of the navigation action
  // open.
  expect(JSON.stringify(dispatch.mock.calls)).toContain('https://korbelund.example/luggage');
  await waitFor(() => expect(screen.queryByRole('dialog')).toBeNull());
});

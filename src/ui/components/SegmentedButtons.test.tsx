/*
 * Clicks both of two tabs and checks the order of the calls, the visible texts and the spoken
 * position.
 */
import {fireEvent, render, screen} from '@testing-library/react';
import {reportEventsTo} from '../../analytics/useAnalyticsEvents';
import {SegmentedButtons} from './SegmentedButtons';

test('each press is told and then reported, also on the selected segment, which knows its place', () => {
  // Callback and analytics write to the same list, so their order is checked too.
  const calls: unknown[] = [];
  reportEventsTo((_, args) => calls.push(args));
  render(
    <SegmentedButtons
      buttons={[
        {key: 'out', text: 'To Faro', subtext: '1 May', placeHolder: 'Choose', componentId: 'way out'},
        {key: 'in', text: 'To Amsterdam', placeHolder: 'Choose', componentId: 'way back'},
      ]}
      selectedButtonKey="in"
      onChange={key => calls.push(key)}
      accessibilityHint="{{current_order}} of {{total_count}}{{currentIndex}}"
    />,
  );
  const tabs = screen.getAllByRole('tab');
  for (const tab of tabs) fireEvent.click(tab);
  expect(calls).toEqual([
    'out',
    ['out', undefined, undefined, 'way out'],
    'in',
    ['in', undefined, undefined, 'way back'],
  ]);
  // The first tab has both texts and shows its subtext; the second falls back to the placeholder.
  expect(tabs.map(({textContent}) => textContent)).toEqual(['To Faro1 May', 'To AmsterdamChoose']);
  // The prop stays "in" throughout. `currentIndex` is given no value and leaves nothing in the
  // description.
  expect(screen.getByRole('tab', {selected: true, description: '2 of 2'})).toBe(tabs[1]);
});

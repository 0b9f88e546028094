import {act, fireEvent, render, screen} from '@testing-library/react';
import type {ComponentProps} from 'react';
import {SafeAreaProvider} from 'react-native-safe-area-context';
import {reportEventsTo} from '../../analytics/useAnalyticsEvents';
import {DropdownFieldSelector} from '../controls/fields/DropdownFieldSelector';
import {BottomSheetType} from '../controls/windows/SheetPayloads';
import {SheetProvider} from '../controls/windows/SheetProvider';
import {DropdownField} from './DropdownField';

const none = {label: 'None', value: ''};
const heavy = {label: '20 kg', value: '20'};
const sheets = {[BottomSheetType.DROPDOWN_FIELD_SELECTOR]: DropdownFieldSelector};

const metrics = {
  frame: {x: 0, y: 0, width: 320, height: 640},
  insets: {top: 0, right: 0, bottom: 0, left: 0},
};

const draw = (props: ComponentProps<typeof DropdownField>) =>
  render(
    <SafeAreaProvider initialMetrics={metrics}>
      <DropdownField label="Luggage" options={[none, heavy]} {...props} />
      <SheetProvider sheets={sheets} />
    </SafeAreaProvider>,
  );

test.each([
  {name: 'nothing', selectedOption: undefined, isShown: true, shown: 'Choose'},
  {name: 'an option without a value', selectedOption: none, isShown: true, shown: 'None'},
  {name: 'a value', selectedOption: heavy, isShown: false, shown: '20 kg'},
])('an error beside $name', ({selectedOption, isShown, shown}) => {
  draw({selectedOption, placeholder: 'Choose', error: 'Required'});
  expect(screen.queryByText('Required') !== null).toBe(isShown);
  expect(screen.getByText(shown)).toBeTruthy();
});

describe('the options', () => {
  const calls: unknown[] = [];
  beforeEach(() => {
    jest.useFakeTimers();
    calls.length = 0;
    reportEventsTo((name, args) => calls.push([name, ...args]));
  });
  afterEach(() => {
    // The next window waits until this one has gone.
    act(() => jest.runOnlyPendingTimers());
  });

  const pick = (props: ComponentProps<typeof DropdownField>) => {
    draw({...props, selectedOption: heavy, onOptionSelected: ({value}) => calls.push(value)});
    fireEvent.click(screen.getByRole('button', {name: 'Luggage, 20 kg'}));
    const title = screen.getByRole('heading').textContent;
    fireEvent.click(screen.getByRole('button', {name: 'None'}));
    act(() => jest.advanceTimersByTime(2000));
    return title;
  };

  test('open under the label, and tell of each step', () => {
    expect(pick({componentId: 'close', optionSelectComponentId: 'weight'})).toBe('Luggage');
    expect(calls).toEqual([
      ['selectDropdownEvent', '20 kg'],
      '',
      ['selectButtonEvent', 'None', undefined, undefined, 'weight'],
      ['selectButtonEvent', 'close', undefined, undefined, 'close'],
    ]);
  });

  test('open under a title of their own, and close unreported without an id', () => {
    expect(pick({bottomSheetTitle: 'How heavy?'})).toBe('How heavy?');
    expect(calls).toHaveLength(3);
  });
});

/*
 * Checks that choosing controls act before they report, and that disabled ones do neither. The
 * callbacks and the analytics listener write to one shared log, so comparing that log checks the
 * order as well as the contents.
 */
import {fireEvent, render, screen} from '@testing-library/react';
import {reportEventsTo} from '../../../analytics/useAnalyticsEvents';
import {BottomSheetHeader} from '../windows/BottomSheetHeader';
import {CheckBox} from './CheckBox';
import {DropdownFieldItem} from './DropdownFieldItem';

const log: unknown[] = [];
/**
 * Stands for the caller's callback in each control; it is not the testing library's `act`.
 */
const act = () => log.push('done');

beforeEach(() => {
  // Empties the array in place, because `act` and the listener keep writing to this same one.
  log.length = 0;
  reportEventsTo((_name, args) => log.push(args));
});

const box = {label: 'I agree', boxColor: 'green', onCheck: act};
const row = {isOptionSelected: false, onOptionSelected: act, optionSelectComponentId: 'weight'};

// A box reports the state it goes to: an unchecked one logs `[true]`, a checked one `[false]`. An
// option reports its label first and its component id last.
test.each([
  {name: 'ticking a box', control: <CheckBox {...box} />, expected: ['done', [true]]},
  {name: 'clearing a box', control: <CheckBox {...box} isChecked />, expected: ['done', [false]]},
  {name: 'a disabled box', control: <CheckBox {...box} disabled />, expected: []},
  {
    name: 'an option',
    control: <DropdownFieldItem {...row} option={{label: 'I agree', value: ''}} />,
    expected: ['done', ['I agree', undefined, undefined, 'weight']],
  },
  {
    name: 'a disabled option',
    control: <DropdownFieldItem {...row} option={{label: 'I agree', value: '', disabled: true}} />,
    expected: [],
  },
])('$name: the choice first, then the report', ({control, expected}) => {
  render(control);
  fireEvent.click(screen.getByLabelText('I agree'));
  expect(log).toEqual(expected);
});

test('a box is ticked with the space bar too', () => {
  render(<CheckBox {...box} />);
  fireEvent.keyDown(screen.getByRole('checkbox', {name: 'I agree', checked: false}), {key: ' '});
  expect(log).toEqual(['done', [true]]);
});

// The first press has no id and logs just "done"; the second logs "done" and then its report,
// three entries in all.
test('the cross of a sheet reports only under an id', () => {
  const {rerender} = render(<BottomSheetHeader title="Bags" onClose={act} />);
  const close = () => fireEvent.click(screen.getByRole('button'));
  close();
  rerender(<BottomSheetHeader title="Bags" onClose={act} componentId="close" />);
  close();
  expect(log).toEqual(['done', 'done', ['close', undefined, undefined, 'close']]);
});

/*
 * Checks the text field through what a user or a screen reader meets: roles, names, focus and live
 * text. The border rules are tested on the `useTextInput` hook directly; the other tests render
 * `Form`, which keeps the value as a real caller would.
 */
import {act, fireEvent, render, renderHook, screen} from '@testing-library/react';
import {type ComponentProps, useState} from 'react';
import {reportEventsTo} from '../../../analytics/useAnalyticsEvents';
import {IconsCatalog} from '../../../common/IconsCatalog';
import {createTheme} from '../../theme/createTheme';
import {defaultThemeVariants} from '../../theme/themeSchemes';
import {TextInput} from './TextInput';
import {TextInputVariantEnum, useTextInput} from './useTextInput';

const {color, spacing, shadow, radius, typography} = defaultThemeVariants;
/**
 * Expected colours are read from a theme built from the default variants. A new shade in the theme
 * then leaves the tests alone, while a field that picks another colour fails them.
 */
const {semanticColors, componentColors} = createTheme(color, spacing, shadow, radius, typography);
const {border} = componentColors.textInput;

type Props = Partial<ComponentProps<typeof TextInput>>;

/**
 * `value` and `onValueChange` come after the spread, so a test can override the label or
 * placeholder but not the state kept here.
 */
const Form = (props: Props) => {
  const [value, setValue] = useState('');
  return (
    <TextInput
      label="Name"
      placeholder="As in the passport"
      {...props}
      value={value}
      onValueChange={setValue}
    />
  );
};
const field = () => screen.getByRole('textbox', {name: 'Name'});

// The rows show which state wins: focus beats an error and widens the border from 1 to 2, while
// the search variant keeps its own border through both.
test.each([
  {state: {}, borderColor: border.placeholder, borderWidth: 1},
  {state: {isErrorOccurred: true}, borderColor: border.error, borderWidth: 1},
  {state: {isErrorOccurred: true, isFocused: true}, borderColor: border.focus, borderWidth: 2},
  {
    state: {variant: TextInputVariantEnum.SEARCH, isErrorOccurred: true, isFocused: true},
    borderColor: semanticColors.border.neutral.secondary,
    borderWidth: 1,
  },
])('the border of a field that is $state', ({state, ...expected}) => {
  const {result} = renderHook(useTextInput);
  expect(result.current.getTextInputProperties(state)).toMatchObject(expected);
});

test('the placeholder goes while the field has the focus, unless its caller hears of the focus itself', () => {
  const onFocusChange = jest.fn();
  const {rerender} = render(<Form onFocusChange={onFocusChange} />);
  // The first call comes from the effect that runs on mount, before anybody has touched the field.
  expect(onFocusChange.mock.calls).toEqual([[false]]);
  act(() => field().focus());
  expect(field().getAttribute('placeholder')).toBe('');
  act(() => field().blur());
  expect(onFocusChange.mock.calls).toEqual([[false], [true], [false]]);
  // An `onFocus` from the caller replaces the field's own handler, so the field doesn't learn of
  // the focus and its placeholder stays.
  rerender(<Form onFocus={() => {}} />);
  act(() => field().focus());
  expect(field().getAttribute('placeholder')).toBe('As in the passport');
});

test('an error goes with the field, and without a text it has no line', () => {
  // While there is an error the hint isn't used in its place, so "Surname" is missing even though
  // no `errorText` is given. Once there is one, it becomes the field's description as well as a
  // line.
  const {rerender} = render(<Form isErrorOccurred hintText="Surname" />);
  expect(screen.queryByText('Surname')).toBeNull();
  expect(field().getAttribute('aria-invalid')).toBe('true');
  rerender(<Form isErrorOccurred hintText="Surname" errorText="Fill in a name" />);
  expect(screen.getByRole('textbox', {description: 'Fill in a name'})).toBe(field());
});

test('the screen reader goes to a new message, and only hears it while somebody types', () => {
  jest.useFakeTimers();
  const message = () => screen.getByLabelText('Fill in a name');
  const {rerender} = render(<Form />);
  rerender(<Form isErrorOccurred errorText="Fill in a name" />);
  // Moving the focus happens on a timer, so the clock has to go forward before the result can be
  // seen.
  act(() => jest.advanceTimersByTime(500));
  expect(document.activeElement).toBe(message());
  // Takes the first message away, so that the next one is a new line and is read out again.
  rerender(<Form />);
  act(() => field().focus());
  rerender(<Form isErrorOccurred errorText="Fill in a name" />);
  act(() => jest.advanceTimersByTime(500));
  // Typing must not be interrupted: the focus stays in the field and the message goes to a live
  // region instead.
  expect(document.activeElement).toBe(field());
  expect(document.querySelector('[aria-live]')?.textContent).toBe('Fill in a name');
});

test('the icon at the end is a button only when it does something, and tells so afterwards', () => {
  const log: string[] = [];
  reportEventsTo(name => log.push(name));
  const trailingIcon = {name: IconsCatalog.Cross, accessibilityLabel: 'Clear'};
  const {rerender} = render(<Form trailingIcon={trailingIcon} />);
  expect(screen.queryByRole('button')).toBeNull();
  rerender(<Form trailingIcon={trailingIcon} handleTrailingIconPress={() => log.push('cleared')} />);
  fireEvent.click(screen.getByRole('button', {name: 'Clear'}));
  // The action comes before its event. The earlier render without a handler added nothing.
  expect(log).toEqual(['cleared', 'selectTooltipEvent']);
});

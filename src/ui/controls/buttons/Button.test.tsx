/*
 * Tests the look of a button during and after a press, and which states let a press through. Fake
 * timers let the tests count milliseconds. `touch` and `letGo` split a press in two, and
 * `expectLook` compares the drawn background with surfaces of the light palette.
 */
import {act, fireEvent, render, screen} from '@testing-library/react';
import {primitiveColorFactories} from '../../theme/palettes';
import {getSemanticColors} from '../../theme/semanticColors';
import {ThemeColorScheme} from '../../theme/themeSchemes';
import {Button} from './Button';
import {ButtonSizesEnum, ButtonStatesEnum, ButtonTypesEnum} from './useButton';

const {surface} = getSemanticColors(primitiveColorFactories[ThemeColorScheme.light]);
const LOOKS = {Default: surface.neutral.primary, Pressed: surface.neutral.secondary};

const draw = (state?: ButtonStatesEnum, onPress?: () => void) => (
  <Button
    type={ButtonTypesEnum.Secondary}
    size={ButtonSizesEnum.Large}
    state={state}
    label="Pay"
    onPress={onPress}
  />
);
const button = () => screen.getByRole('button', {name: 'Pay'});
/**
 * Writes the colour to an element and reads it back, so that both sides of the comparison are in
 * the spelling of the DOM.
 */
const colour = (text: string) => {
  const element = document.createElement('i');
  element.style.backgroundColor = text;
  return element.style.backgroundColor;
};
const expectLook = (look: keyof typeof LOOKS) =>
  expect(getComputedStyle(button()).backgroundColor).toBe(colour(LOOKS[look]));
const pass = (time: number) => act(() => jest.advanceTimersByTime(time));

beforeEach(() => jest.useFakeTimers());

/**
 * These 50 ms pass with the finger down. They are no part of the 200, which start at `letGo`.
 */
const touch = () => {
  fireEvent.mouseDown(button());
  pass(50);
};
const letGo = () => fireEvent.mouseUp(button());

// The first release would end the look after 200 ms, that is 150 and the 50 of the second `touch`,
// so this holds only if the second press cancels that timer.
test('the feedback to a press lasts 200 ms, after a second press those of the second', () => {
  render(draw());
  touch();
  letGo();
  pass(150);
  expectLook('Pressed');
  touch();
  pass(500);
  letGo();
  pass(199);
  expectLook('Pressed');
  pass(1);
  expectLook('Default');
});

test('a new state shows at once, and the end of the press leaves it', () => {
  const {rerender} = render(draw());
  touch();
  rerender(draw(ButtonStatesEnum.Loading));
  expectLook('Default');
  letGo();
  rerender(draw());
  expectLook('Default');
});

test.each([
  [ButtonStatesEnum.Loading, 1],
  [ButtonStatesEnum.Disabled, 0],
])('a button in the state %s takes %d presses of one', (state, presses) => {
  const onPress = jest.fn();
  render(draw(state, onPress));
  fireEvent.click(button());
  expect(onPress).toHaveBeenCalledTimes(presses);
});

/*
 * Checks in a rendered page what controls made by `withAccessibility` tell the screen reader:
 * role, label, hint, state, hiding and language. The last test follows `useMoveFocus`, which works
 * on timers, so it runs on fake ones and counts the moves of focus.
 */
import {configureStore} from '@reduxjs/toolkit';
import {act, render, screen} from '@testing-library/react';
import {useEffect, useRef} from 'react';
import type {View} from 'react-native';
import {Provider} from 'react-redux';
import {IconsCatalog} from '../../../common/IconsCatalog';
import {getLocaleOfTag} from '../../../common/localeTags';
import localization, {setLocale} from '../../../core/store/localizationSlice';
import {Pressable} from '../buttons/Pressable';
import {Icon} from '../pictures/Icon';
import {Text} from '../texts/Text';
import {AccessibleView} from './AccessibleView';
import {SpokenLanguageProvider} from './SpokenLanguage';
import {useMoveFocus} from './useMoveFocus';

test('a hidden control is silent with all that it holds, and is still pressed', () => {
  const onPress = jest.fn();
  render(
    <Pressable accessible={false} accessibilityLabel="Close" onPress={onPress}>
      <Text text="×" />
    </Pressable>,
  );
  // Queries by role skip what is hidden from the screen reader, while the query by text below
  // still finds it.
  expect(screen.queryByRole('button')).toBeNull();
  screen.getByText('×').click();
  expect(onPress).toHaveBeenCalledTimes(1);
});

test('role, label, hint and state reach the page', () => {
  render(
    <Pressable
      accessibilityRole="checkbox"
      accessibilityLabel="I agree"
      accessibilityHint="Needed to go on"
      accessibilityState={{checked: true, disabled: true}}
    />,
  );
  const box = screen.getByRole('checkbox', {name: 'I agree', description: 'Needed to go on', checked: true});
  expect(box.getAttribute('aria-disabled')).toBe('true');
});

// In these cases only a label that adds something makes an image of a control: one equal to its
// text is dropped, and an icon without one is hidden.
test.each([
  {name: 'a text', control: <Text text="AB 123" />, picture: null},
  {name: 'a text whose label repeats it', control: <Text text="AB" accessibilityLabel="AB" />, picture: null},
  {name: 'a text with a label', control: <Text text="AB" accessibilityLabel="A,B" />, picture: 'A,B'},
  {name: 'a view with a label', control: <AccessibleView accessibilityLabel="Seat" />, picture: 'Seat'},
  {name: 'an icon', control: <Icon name={IconsCatalog.Seat} />, picture: null},
  {
    name: 'an icon with a label',
    control: <Icon name={IconsCatalog.Seat} accessibilityLabel="S" />,
    picture: 'S',
  },
])('$name is read as $picture', ({control, picture}) => {
  render(control);
  expect(screen.queryByRole('img')?.getAttribute('aria-label') ?? null).toBe(picture);
});

test('the page speaks the language of the locale, from the moment it is chosen', () => {
  const store = configureStore({reducer: {localization}});
  render(
    <Provider store={store}>
      <SpokenLanguageProvider>
        <Text text="Bonjour" />
      </SpokenLanguageProvider>
    </Provider>,
  );
  expect(document.documentElement.lang).toBe('en-EU');
  // Sent after the first drawing, so the language must follow the store and not just its initial
  // state.
  act(() => void store.dispatch(setLocale(getLocaleOfTag('fr-FR'))));
  expect(document.documentElement.lang).toBe('fr-FR');
});

/**
 * Asks for two elements in a row on opening; the second request cancels the timers of the first.
 */
const AskingPage = () => {
  const elements = [useRef<View>(null), useRef<View>(null)];
  const moveFocus = useMoveFocus();
  // biome-ignore lint/correctness/useExhaustiveDependencies: asked for once, when the page opens.
  useEffect(() => elements.forEach(moveFocus), []);
  return elements.map((ref, index) => <AccessibleView key={String(index)} ref={ref} tabIndex={0} />);
};

test('the focus moves twice, to what was asked for last, and never once the page has gone', () => {
  jest.useFakeTimers();
  const {container, unmount} = render(<AskingPage />);
  const focused: unknown[] = [];
  container.addEventListener('focusin', ({target}) => {
    focused.push(target);
    // Without the blur the second move would find the element focused already, and no further
    // `focusin` would come.
    (target as HTMLElement).blur();
  });
  // Covers both delays, 250 and 500 ms.
  jest.advanceTimersByTime(1000);
  expect(focused).toEqual([container.lastChild, container.lastChild]);
  unmount();
  // Gone before the first delay has passed, so unmounting must have cleared both timers.
  render(<AskingPage />).unmount();
  expect(jest.getTimerCount()).toBe(0);
});

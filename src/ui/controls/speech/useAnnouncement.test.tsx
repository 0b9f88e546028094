/*
 * Checks when announcements reach the live region of the page, with fake timers in place of real
 * waiting.
 */
import {act, render} from '@testing-library/react';
import {useState} from 'react';
import {drawScreens} from '../../../../tools/jest/drawScreens';
import {playSandbox} from '../../../../tools/jest/playSandbox';
import {BusyView} from './BusyView';
import {useAnnouncement} from './useAnnouncement';

const getHeard = () => document.querySelector('[aria-live]')?.textContent ?? '';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.runAllTimers());

/**
 * Lets a test set the text of `Home` from outside, once it has been drawn.
 */
let tell: (text: string) => void = () => {};
const Home = () => {
  const [text, setText] = useState('');
  tell = setText;
  useAnnouncement(text);
  return null;
};

test('a screen is heard while it is in front, and says nothing from below another one', () => {
  const {navigation} = drawScreens(playSandbox().store, {home: Home});
  act(() => tell('This page didn’t load'));
  expect(getHeard()).toBe('This page didn’t load');
  act(() => jest.runAllTimers());
  act(() => navigation.navigate('profile'));
  act(() => tell('Your connection is lost'));
  expect(getHeard()).toBe('');
});

test('a long wait is told, and what becomes of it', () => {
  const {rerender} = render(<BusyView text="Paying" />);
  // Still under the 1000 ms that count as a long wait; the next 200 pass it.
  act(() => jest.advanceTimersByTime(900));
  expect(getHeard()).toBe('');
  act(() => jest.advanceTimersByTime(200));
  expect(getHeard()).toBe('Paying');
  // The wait is already long, so a new text is told without more time passing.
  rerender(<BusyView text="Your connection is lost" />);
  expect(getHeard()).toContain('Your connection is lost');
});

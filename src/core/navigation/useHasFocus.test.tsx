import {act} from '@testing-library/react';
import {useEffect, useState} from 'react';
import {flushSync} from 'react-dom';
import {drawScreens} from '../../../tools/jest/drawScreens';
import {playSandbox} from '../../../tools/jest/playSandbox';
import {useHasFocus} from './useHasFocus';

const drawn: string[] = [];
let setIsDue = (_: boolean) => {};

const Home = () => {
  const [isDue, set] = useState(false);
  const isShown = useHasFocus(isDue);
  useEffect(() => {
    setIsDue = set;
    drawn.push(`${isDue ? 'due' : 'over'}, ${isShown ? 'shown' : 'away'}`);
  }, [isDue, isShown]);
  return null;
};

test('what shows only on a screen with the focus comes and goes at once, and not below another one', () => {
  const {navigation} = drawScreens(playSandbox().store, {home: Home});
  act(() => setIsDue(true));
  act(() => setIsDue(false));
  expect(drawn).toEqual(['over, away', 'due, shown', 'over, away']);
  act(() => navigation.navigate('profile'));
  act(() => setIsDue(true));
  expect(drawn.slice(3)).toEqual(['due, away']);
  act(() => navigation.goBack());
  expect(drawn.at(-1)).toBe('due, shown');
});

test('what is over before the screen has said that it has the focus does not come back', async () => {
  drawScreens(playSandbox().store, {home: Home});
  // As in a browser, where what has time is drawn later.
  const environment = globalThis as {IS_REACT_ACT_ENVIRONMENT?: boolean};
  environment.IS_REACT_ACT_ENVIRONMENT = false;
  flushSync(() => setIsDue(true));
  flushSync(() => setIsDue(false));
  await new Promise(resolve => setTimeout(resolve, 50));
  environment.IS_REACT_ACT_ENVIRONMENT = true;
  expect(drawn.at(-1)).toBe('over, away');
});

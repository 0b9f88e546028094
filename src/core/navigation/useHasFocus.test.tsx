import {act} from '@testing-library/react';
import {useEffect, useState} from 'react';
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

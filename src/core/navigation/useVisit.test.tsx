import {useFocusEffect} from '@react-navigation/native';
import {act} from '@testing-library/react';
import {useCallback} from 'react';
import {drawScreens} from '../../../tools/jest/drawScreens';
import {playSandbox} from '../../../tools/jest/playSandbox';
import {useVisit} from './useVisit';

const read = jest.fn();
const Home = () => {
  const visit = useVisit();
  useFocusEffect(useCallback(() => visit('flights', read), [visit]));
  return null;
};

test('a screen is read anew with each visit, but for who comes straight back from a boarding pass', () => {
  const {navigation} = drawScreens(playSandbox().store, {home: Home});
  const showPass = () =>
    act(() => navigation.navigate('manage-booking', {screen: 'manage-booking/boarding-pass'}));
  const goBack = () => act(() => navigation.goBack());
  expect(read).toHaveBeenCalledTimes(1);
  showPass();
  goBack();
  expect(read).toHaveBeenCalledTimes(1);
  act(() => navigation.navigate('web-view'));
  goBack();
  expect(read).toHaveBeenCalledTimes(2);
  // By way of a message, say.
  showPass();
  act(() => navigation.navigate('main', {screen: 'more'}, {pop: true}));
  act(() => navigation.navigate('main', {screen: 'home'}));
  expect(read).toHaveBeenCalledTimes(3);
});

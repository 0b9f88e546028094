import {createNavigationContainerRef, NavigationContainer} from '@react-navigation/native';

import {configureStore} from '@reduxjs/toolkit';
import {act, render, screen} from '@testing-library/react';
import {Provider} from 'react-redux';
import type {CommonSuccessPageParams, RootParamList} from '../../core/navigation/RootParamList';
import {onBackButton} from '../../platform/backButton';
import {createStackNavigator} from '../../platform/navigators';
import CommonSuccessPage from './CommonSuccessPage';

jest.mock('../../platform/backButton', () => ({onBackButton: jest.fn(() => () => {})}));

const store = configureStore({
  reducer: {kontentAI: () => ({generalLabels: {data: {accessibility: {back: 'Back'}}}})},
});
const Stack = createStackNavigator();
const Nothing = () => null;

const open = (params?: CommonSuccessPageParams) => {
  const navigation = createNavigationContainerRef<RootParamList>();
  render(
    <Provider store={store}>
      <NavigationContainer ref={navigation}>
        <Stack.Navigator>
          <Stack.Screen name="main" component={Nothing} />
          <Stack.Screen name="common-success" component={CommonSuccessPage} options={{headerShown: false}} />
          <Stack.Screen name="web-view" component={Nothing} />
        </Stack.Navigator>
      </NavigationContainer>
    </Provider>,
  );
  act(() => navigation.navigate('common-success', params));
  return navigation;
};

const pressBack = () => act(() => jest.mocked(onBackButton).mock.lastCall?.[0]());

test('without a way back of its own the page has no back button, and the phone’s leads back one screen', () => {
  const navigation = open({header: 'Done', primaryButtonConfig: {label: 'On'}, secondaryButtonConfig: {}});
  expect(screen.getByRole('heading', {name: 'Done'})).toBeTruthy();
  expect(screen.getAllByRole('button').map(({textContent}) => textContent?.trim())).toEqual(['On']);
  pressBack();
  expect(navigation.getCurrentRoute()?.name).toBe('main');
});

test('a way back of its own is taken once for each press, and the view is told of once', () => {
  const customOnGoBack = jest.fn();
  const onScreenView = jest.fn();
  const navigation = open({customOnGoBack, onScreenView});
  pressBack();
  pressBack();
  expect(customOnGoBack).toHaveBeenCalledTimes(2);
  act(() => navigation.navigate('web-view'));
  act(() => navigation.goBack());
  expect(navigation.getCurrentRoute()?.name).toBe('common-success');
  expect(onScreenView).toHaveBeenCalledTimes(1);
});

import {CommonActions, createNavigationContainerRef, NavigationContainer} from '@react-navigation/native';
import {configureStore} from '@reduxjs/toolkit';
import {act, render} from '@testing-library/react';
import type {ComponentType} from 'react';
import {Provider} from 'react-redux';
import {getLocaleOfTag} from '../../src/common/localeTags';
import type {RootParamList} from '../../src/core/navigation/RootParamList';
import {createStackNavigator} from '../../src/platform/navigators';

const Stack = createStackNavigator();
const ScreenBelow = () => null;

/** Opens a screen over the route "main", for somebody who speaks a language. */
export const openScreen = <Name extends 'date-selector' | 'calendar-item'>(
  name: Name,
  // biome-ignore lint/suspicious/noExplicitAny: a navigator hands on what its screens take.
  component: ComponentType<any>,
  params: RootParamList[Name],
  languageTag: string,
) => {
  const store = configureStore({
    reducer: {localization: () => ({locale: {data: getLocaleOfTag(languageTag)}})},
  });
  const navigation = createNavigationContainerRef<RootParamList>();
  render(
    <Provider store={store}>
      <NavigationContainer ref={navigation}>
        <Stack.Navigator screenOptions={{headerShown: false}}>
          <Stack.Screen name="main" component={ScreenBelow} />
          <Stack.Screen name={name} component={component} />
        </Stack.Navigator>
      </NavigationContainer>
    </Provider>,
  );
  act(() => navigation.dispatch(CommonActions.navigate(name, params)));
  return {getRoute: () => navigation.getCurrentRoute()?.name};
};

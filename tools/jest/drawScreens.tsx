/*
 * Renders a stack whose first screen holds the tabs and whose other screens are the main routes,
 * with the given components in their places and an empty one wherever none is given. The store and
 * the spoken language are provided around it, as the screens may need both. The caller moves about
 * through the returned navigation ref and reads back with getScreen where that has led.
 */
import {createNavigationContainerRef, NavigationContainer} from '@react-navigation/native';
import type {Store} from '@reduxjs/toolkit';
import {render} from '@testing-library/react';
import type {ComponentType} from 'react';
import {Provider} from 'react-redux';
import {BOTTOM_TAB_PATHS, MAIN_PATHS, SUBROUTED_MAIN_PATHS} from '../../src/common/routeNames';
import type {RootParamList, TabParamList} from '../../src/core/navigation/RootParamList';
import {createStackNavigator, createTabNavigator} from '../../src/platform/navigators';
import {SpokenLanguageProvider} from '../../src/ui/controls/speech/SpokenLanguage';

/**
 * Made once for the module: a navigator created anew while drawing would be another component
 * type, and React would throw away the screens and their state.
 */
const Stack = createStackNavigator();
const Tab = createTabNavigator();
const Nothing = () => null;

// biome-ignore lint/suspicious/noExplicitAny: a navigator hands on what its screens take.
type Screens = {[Name in keyof RootParamList | keyof TabParamList]?: ComponentType<any>};

/** The app with only these screens: all others are empty. It starts at the first tab that has one. */
export const drawScreens = (store: Store, screens: Screens) => {
  const navigation = createNavigationContainerRef<RootParamList>();
  // The order of these values is the order of the tabs, and it also decides which given screen
  // comes first. If no tab has a component, as when only a screen of the stack is given, the
  // initial route is undefined and the choice is left to the navigator.
  const tabs = Object.values(BOTTOM_TAB_PATHS);
  render(
    <Provider store={store}>
      <SpokenLanguageProvider>
        <NavigationContainer ref={navigation}>
          <Stack.Navigator screenOptions={{headerShown: false}}>
            <Stack.Screen name="main">
              {() => (
                <Tab.Navigator
                  initialRouteName={tabs.find(name => screens[name])}
                  screenOptions={{headerShown: false}}
                  tabBar={Nothing}
                >
                  {tabs.map(name => (
                    <Tab.Screen key={name} name={name} component={screens[name] ?? Nothing} />
                  ))}
                </Tab.Navigator>
              )}
            </Stack.Screen>
            {[
              ...Object.values(MAIN_PATHS),
              SUBROUTED_MAIN_PATHS.MANAGE_BOOKING,
              SUBROUTED_MAIN_PATHS.CHECK_IN,
            ].map(name => (
              <Stack.Screen key={name} name={name} component={screens[name] ?? Nothing} />
            ))}
          </Stack.Navigator>
        </NavigationContainer>
      </SpokenLanguageProvider>
    </Provider>,
  );
  // The current route is the innermost one in focus: with a stack nested in a screen, getScreen
  // gives the name within that stack and not the name of the screen around it.
  return {
    navigation,
    /** The name of the screen that is shown. */
    getScreen: () => navigation.getCurrentRoute()?.name,
  };
};

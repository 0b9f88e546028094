import type {BottomTabBarProps, BottomTabNavigationOptions} from '@react-navigation/bottom-tabs';
import {
  createNavigatorFactory,
  type DefaultNavigatorOptions,
  type EventMapBase,
  NavigationContext,
  NavigationRouteContext,
  type NavigationState,
  type ParamListBase,
  type StackNavigationState,
  StackRouter,
  type TabNavigationState,
  TabRouter,
  useNavigationBuilder,
} from '@react-navigation/native';
import type {NativeStackHeaderProps, NativeStackNavigationOptions} from '@react-navigation/native-stack';
import {Activity, type ReactNode, useDeferredValue, useEffect, useEffectEvent, useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {findPlaceAgain} from './browser/findPlaceAgain';
import {firstScreen} from './firstScreen';
import {InertView} from './inertView';
import type {CreateStackNavigator, CreateTabNavigator} from './navigators.types';
import {whenIdle} from './whenIdle';

/**
 * In a browser a navigator only has to lay screens over each other. The libraries' own views bring headers
 * and animations that this app does not show, and a quarter of all that the first page would load.
 */

type SceneProps = {isFocused: boolean; isVisible: boolean; children: ReactNode};

/** Screens that are covered stay as they are, out of sight and out of reach. */
const Scene = ({isFocused, isVisible, children}: SceneProps) => (
  <View style={[StyleSheet.absoluteFill, !isVisible && styles.hidden]}>
    <InertView isInert={!isFocused}>{children}</InertView>
  </View>
);

const isTransparent = ({presentation}: NativeStackNavigationOptions = {}) =>
  presentation === 'transparentModal' || presentation === 'containedTransparentModal';

/** A screen that lies over another one is a dialog to those who use a keyboard. */
const useLeaveWithEscape = (leave?: () => void) => {
  const leaveNow = useEffectEvent(() => leave?.());
  const canLeave = leave !== undefined;
  useEffect(() => {
    if (!canLeave) return;
    const press = ({key}: KeyboardEvent) => {
      const isWindowOpen = document.querySelector('#root[inert]') !== null;
      if (key === 'Escape' && !isWindowOpen) leaveNow();
    };
    document.addEventListener('keydown', press);
    return () => document.removeEventListener('keydown', press);
  }, [canLeave]);
};

type Options<State extends NavigationState, ScreenOptions extends object> = DefaultNavigatorOptions<
  ParamListBase,
  string | undefined,
  State,
  ScreenOptions,
  EventMapBase,
  // biome-ignore lint/suspicious/noExplicitAny: so the library declares what it hands to layouts.
  any
>;

type StackProps = Options<StackNavigationState<ParamListBase>, NativeStackNavigationOptions>;

const StackNavigator = (props: StackProps) => {
  const {state, descriptors, render} = useNavigationBuilder<
    StackNavigationState<ParamListBase>,
    object,
    Record<string, () => void>,
    NativeStackNavigationOptions,
    EventMapBase
  >(StackRouter, props);
  const topKey = state.routes[state.index]?.key ?? '';
  const top = descriptors[topKey];
  // biome-ignore lint/correctness/useExhaustiveDependencies: another screen is in front.
  useEffect(findPlaceAgain, [topKey]);
  useLeaveWithEscape(isTransparent(top?.options) ? top?.navigation.goBack : undefined);
  const lowestVisible = state.routes.findLastIndex(({key}) => !isTransparent(descriptors[key]?.options));
  return render(
    <View style={styles.filling}>
      {state.routes.map((route, index) => {
        const descriptor = descriptors[route.key];
        if (!descriptor) return null;
        const {options, navigation} = descriptor;
        const header = {options, route, navigation} as unknown as NativeStackHeaderProps;
        return (
          <Scene key={route.key} isFocused={index === state.index} isVisible={index >= lowestVisible}>
            {options.headerShown && (
              <NavigationContext value={navigation}>
                <NavigationRouteContext value={route}>{options.header?.(header)}</NavigationRouteContext>
              </NavigationContext>
            )}
            <View style={styles.filling}>{descriptor.render()}</View>
          </Scene>
        );
      })}
    </View>,
  );
};

type TabProps = Options<TabNavigationState<ParamListBase>, BottomTabNavigationOptions> & {
  tabBar?: (props: BottomTabBarProps) => ReactNode;
};

/** Tabs that nobody has opened are drawn while the app is idle. Their effects wait until they are opened. */
const useIsPrepared = () => {
  const [isPrepared, setIsPrepared] = useState(false);
  useEffect(() => {
    firstScreen.then(whenIdle).then(() => setIsPrepared(true));
  }, []);
  return isPrepared;
};

const TabNavigator = ({tabBar, ...props}: TabProps) => {
  const {state, descriptors, navigation, render} = useNavigationBuilder<
    TabNavigationState<ParamListBase>,
    object,
    Record<string, () => void>,
    BottomTabNavigationOptions,
    EventMapBase
  >(TabRouter, props);
  // The tab bar answers a press, and the page follows as soon as it is drawn.
  const shownKey = useDeferredValue(state.routes[state.index]?.key);
  const [opened, setOpened] = useState([shownKey]);
  if (!opened.includes(shownKey)) setOpened([...opened, shownKey]);
  const isPrepared = useIsPrepared();
  return render(
    <View style={styles.filling}>
      <View style={styles.filling}>
        {state.routes
          .filter(({key}) => isPrepared || opened.includes(key))
          .map(({key}) => (
            <Activity key={key} mode={opened.includes(key) ? 'visible' : 'hidden'}>
              <Scene isFocused={key === shownKey} isVisible={key === shownKey}>
                {descriptors[key]?.render()}
              </Scene>
            </Activity>
          ))}
      </View>
      {tabBar?.({state, descriptors, navigation} as unknown as BottomTabBarProps)}
    </View>,
  );
};

const styles = StyleSheet.create({filling: {flex: 1}, hidden: {display: 'none'}});

// They take what the app gives the libraries' navigators, and overlook the rest of their options.
export const createStackNavigator = createNavigatorFactory(StackNavigator) as unknown as CreateStackNavigator;
export const createTabNavigator = createNavigatorFactory(TabNavigator) as unknown as CreateTabNavigator;

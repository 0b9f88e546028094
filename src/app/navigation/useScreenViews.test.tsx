import {createNavigationContainerRef, NavigationContainer} from '@react-navigation/native';
import {act, render} from '@testing-library/react';
import {useEffect} from 'react';
import {analyticsEvents, reportEventsTo} from '../../analytics/useAnalyticsEvents';
import type {RootParamList} from '../../core/navigation/RootParamList';
import {createStackNavigator} from '../../platform/navigators';
import {useScreenViews} from './useScreenViews';

const Stack = createStackNavigator();
const navigation = createNavigationContainerRef<RootParamList>();

const Welcome = () => {
  useEffect(() => void analyticsEvents.selectButtonEvent('Hello'), []);
  return null;
};
const App = () => {
  const {onReady, onStateChange} = useScreenViews(navigation);
  return (
    <NavigationContainer ref={navigation} onReady={onReady} onStateChange={onStateChange}>
      <Stack.Navigator screenOptions={{headerShown: false}}>
        <Stack.Screen name="init">{() => null}</Stack.Screen>
        <Stack.Screen name="auth/onboarding" component={Welcome} />
      </Stack.Navigator>
    </NavigationContainer>
  );
};

test('the view of the start comes once, and before anything of the screen that follows', async () => {
  const events: unknown[] = [];
  reportEventsTo((_, [event]) => void events.push(event));
  render(<App />);
  await act(async () => navigation.navigate('auth/onboarding' as never));
  expect(events).toEqual(['init', 'Hello']);
});

import {createNavigationContainerRef, NavigationContainer} from '@react-navigation/native';
import {act, fireEvent, render, screen, waitFor} from '@testing-library/react';
import {lazy} from 'react';
import {Provider} from 'react-redux';
import {playSandbox} from '../../../tools/jest/playSandbox';
import {crashReports} from '../../platform/crashReports';
import * as firstScreen from '../../platform/firstScreen';
import {createStackNavigator} from '../../platform/navigators';
import {network} from '../../platform/network';
import {SpokenLanguageProvider} from '../../ui/controls/speech/SpokenLanguage';
import {Text} from '../../ui/controls/texts/Text';
import {layOutScreen} from './layOutScreen';

const broken = new Error('No passengers');
let isBroken = true;

const Trips = () => <Text text="All trips" />;
const Booking = () => {
  if (isBroken) throw broken;
  return <Text text="The booking" />;
};

/** Its script stays away. */
const Pass = lazy(() => new Promise<never>(() => {}));

const Stack = createStackNavigator<{trips: undefined; booking: undefined; pass: undefined}>();

const draw = () => {
  const navigation = createNavigationContainerRef<{trips: undefined; booking: undefined; pass: undefined}>();
  render(
    <Provider store={playSandbox().store}>
      <SpokenLanguageProvider>
        <NavigationContainer ref={navigation}>
          <Stack.Navigator screenOptions={{headerShown: false}} screenLayout={layOutScreen}>
            <Stack.Screen name="trips" component={Trips} />
            <Stack.Screen name="booking" component={Booking} />
            <Stack.Screen name="pass" component={Pass} />
          </Stack.Navigator>
        </NavigationContainer>
      </SpokenLanguageProvider>
    </Provider>,
  );
  return navigation;
};

test('an error costs the screen that it happens on, which can be tried again or left', async () => {
  const report = jest.spyOn(crashReports, 'report').mockReturnValue();
  jest.spyOn(console, 'error').mockReturnValue();
  const navigation = draw();
  const open = () => act(async () => navigation.navigate('booking'));

  await open();
  await screen.findByText('This page didn’t load');
  expect(report.mock.calls).toEqual([[broken]]);
  fireEvent.click(screen.getByRole('button', {name: 'Back'}));
  await waitFor(() => expect(navigation.getCurrentRoute()?.name).toBe('trips'));
  expect(screen.getByText('All trips')).toBeTruthy();

  await open();
  isBroken = false;
  fireEvent.click(await screen.findByRole('button', {name: 'Try again'}));
  await screen.findByText('The booking');
});

test('without a network a screen that does not come says so, and can be left', async () => {
  jest.spyOn(firstScreen, 'isFirstScreenShown').mockReturnValue(true);
  jest.spyOn(network, 'useIsConnected').mockReturnValue(false);
  const navigation = draw();
  await screen.findByText('All trips');
  await act(async () => navigation.navigate('pass'));
  await screen.findByText('Your connection is lost', undefined, {timeout: 5000});
  fireEvent.click(screen.getByRole('button', {name: 'Back'}));
  await waitFor(() => expect(navigation.getCurrentRoute()?.name).toBe('trips'));
});

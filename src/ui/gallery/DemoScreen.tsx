import {NavigationContainer} from '@react-navigation/native';
import type {ComponentType} from 'react';
import {createStackNavigator} from '../../platform/navigators';
import {WindowWide} from './WindowWide';

const Stack = createStackNavigator();

type Props = {
  // biome-ignore lint/suspicious/noExplicitAny: a navigator hands on what its screens take.
  component: ComponentType<any>;
  params?: object;
  height: number;
};

/** A screen of the app, as wide as the window. */
export const DemoScreen = ({component, params, height}: Props) => (
  <WindowWide height={height}>
    <NavigationContainer documentTitle={{enabled: false}}>
      <Stack.Navigator screenOptions={{headerShown: false}}>
        <Stack.Screen name="demo" component={component} initialParams={params} />
      </Stack.Navigator>
    </NavigationContainer>
  </WindowWide>
);

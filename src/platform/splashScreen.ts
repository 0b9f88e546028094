import * as SplashScreen from 'expo-splash-screen';
import {tellFirstScreen} from './firstScreen';
import type {HideSplashScreen} from './splashScreen.types';

SplashScreen.preventAutoHideAsync();
SplashScreen.setOptions({fade: true});

export const hideSplashScreen: HideSplashScreen = () => {
  SplashScreen.hide();
  tellFirstScreen();
};

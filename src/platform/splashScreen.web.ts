import {tellFirstScreen} from './firstScreen';
import type {HideSplashScreen} from './splashScreen.types';

/** It stands in the page, so that it shows before any script has run. */
export const hideSplashScreen: HideSplashScreen = () => {
  const splash = document.getElementById('splash');
  splash?.addEventListener('transitionend', () => splash.remove());
  splash?.setAttribute('data-hidden', '');
  tellFirstScreen();
};

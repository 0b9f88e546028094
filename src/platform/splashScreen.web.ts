import {tellFirstScreen} from './firstScreen';
import type {HideSplashScreen} from './splashScreen.types';

/** As the page has it. */
const FADING = 150;

/** It stands in the page, so that it shows before any script has run. */
export const hideSplashScreen: HideSplashScreen = () => {
  const splash = document.getElementById('splash');
  splash?.setAttribute('data-hidden', '');
  // All that waits for the first screen would hold up the fading.
  setTimeout(() => {
    splash?.remove();
    tellFirstScreen();
  }, FADING);
};

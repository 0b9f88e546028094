import {useEffect} from 'react';
import {hideSplashScreen} from '../../platform/splashScreen';

const LONGEST_WAIT = 450;

/** The splash screen stays over the first page until that can be read, but not for long. */
export const useSplashScreen = (isReadable: boolean) => {
  useEffect(() => {
    const timer = setTimeout(hideSplashScreen, isReadable ? 0 : LONGEST_WAIT);
    return () => clearTimeout(timer);
  }, [isReadable]);
};

import {useEffect, useEffectEvent} from 'react';
import {hideSplashScreen} from '../../platform/splashScreen';

const LONGEST_WAIT = 450;

/** The splash screen stays over the first page until that can be read, but not for long. */
export const useSplashScreen = (isReadable: boolean, onHidden?: () => void) => {
  const hide = useEffectEvent(() => {
    hideSplashScreen();
    onHidden?.();
  });
  useEffect(() => {
    if (isReadable) return hide();
    const timer = setTimeout(hide, LONGEST_WAIT);
    return () => clearTimeout(timer);
  }, [isReadable]);
};

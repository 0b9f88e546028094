import {useNavigation} from '@react-navigation/native';
import {useEffect, useLayoutEffect, useState} from 'react';
import {onBackButton} from '../../platform/backButton';

/**
 * Takes the back button over while the screen has focus. The flag is true in exactly one pass for each
 * press; a screen that overlooks it just blocks the button.
 */
export const useAndroidBackButton = () => {
  const navigation = useNavigation();
  const [isBackPressed, setIsBackPressed] = useState(false);
  // From the first picture of the screen on. News of the focus comes later, and a quick press would pass it by.
  useLayoutEffect(
    () =>
      onBackButton(() => {
        const hasFocus = navigation.isFocused();
        if (hasFocus) setIsBackPressed(true);
        return hasFocus;
      }),
    [navigation],
  );
  useEffect(() => {
    if (isBackPressed) setIsBackPressed(false);
  }, [isBackPressed]);
  return isBackPressed;
};

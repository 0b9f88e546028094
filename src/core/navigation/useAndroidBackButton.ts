import {useFocusEffect} from '@react-navigation/native';
import {useCallback, useEffect, useState} from 'react';
import {onBackButton} from '../../platform/backButton';

/**
 * Takes the back button over while the screen has focus. The flag is true in exactly one pass for each
 * press; a screen that overlooks it just blocks the button.
 */
export const useAndroidBackButton = () => {
  const [isBackPressed, setIsBackPressed] = useState(false);
  useFocusEffect(useCallback(() => onBackButton(() => setIsBackPressed(true)), []));
  useEffect(() => {
    if (isBackPressed) setIsBackPressed(false);
  }, [isBackPressed]);
  return isBackPressed;
};

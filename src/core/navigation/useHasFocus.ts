import {useNavigation} from '@react-navigation/native';
import {startTransition, useEffect, useState} from 'react';

/**
 * Whether a screen has the focus. Unlike the library's hook it does not draw a screen that is just being covered
 * before the one that was asked for.
 */
export const useHasFocus = () => {
  const navigation = useNavigation();
  const [hasFocus, setHasFocus] = useState(() => navigation.isFocused());
  useEffect(() => {
    const look = () => startTransition(() => setHasFocus(navigation.isFocused()));
    look();
    const stopFocus = navigation.addListener('focus', look);
    const stopBlur = navigation.addListener('blur', look);
    return () => {
      stopFocus();
      stopBlur();
    };
  }, [navigation]);
  return hasFocus;
};

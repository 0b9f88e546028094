import {useNavigation} from '@react-navigation/native';
import {startTransition, useEffect, useState} from 'react';

/**
 * Whether a screen has the focus. Unlike the library's hook it does not draw a screen that is just being covered
 * before the one that was asked for, and not at all while it makes no difference.
 */
export const useHasFocus = (makesDifference = true) => {
  const navigation = useNavigation();
  const [hasFocus, setHasFocus] = useState(() => makesDifference && navigation.isFocused());
  useEffect(() => {
    const look = () => startTransition(() => setHasFocus(makesDifference && navigation.isFocused()));
    look();
    if (!makesDifference) return undefined;
    const stopFocus = navigation.addListener('focus', look);
    const stopBlur = navigation.addListener('blur', look);
    return () => {
      stopFocus();
      stopBlur();
    };
  }, [navigation, makesDifference]);
  return hasFocus;
};

import {useNavigation} from '@react-navigation/native';
import {startTransition, useEffect, useState} from 'react';

/**
 * Whether a screen has the focus. Unlike the library's hook it does not draw a screen that is just being covered
 * before the one that was asked for, and not at all while it makes no difference.
 */
export const useHasFocus = (makesDifference = true) => {
  const navigation = useNavigation();
  const look = () => makesDifference && navigation.isFocused();
  const [hasFocus, setHasFocus] = useState(look);
  const [didMakeDifference, setDidMakeDifference] = useState(makesDifference);
  // What depends on it comes and goes at once.
  if (makesDifference !== didMakeDifference) {
    setDidMakeDifference(makesDifference);
    setHasFocus(look);
  }
  useEffect(() => {
    if (!makesDifference) return undefined;
    const follow = () => startTransition(() => setHasFocus(navigation.isFocused()));
    follow();
    const stopFocus = navigation.addListener('focus', follow);
    const stopBlur = navigation.addListener('blur', follow);
    return () => {
      stopFocus();
      stopBlur();
    };
  }, [navigation, makesDifference]);
  // A late change of the focus may still come after it has stopped to make a difference.
  return makesDifference && hasFocus;
};

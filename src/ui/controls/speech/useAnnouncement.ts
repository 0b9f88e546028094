import {NavigationContext} from '@react-navigation/native';
import {useContext, useEffect, useEffectEvent} from 'react';
import {accessibility} from '../../../platform/accessibility';

/** Has the screen reader say a text as soon as there is one, wherever it reads. A screen out of sight says nothing. */
export const useAnnouncement = (text?: string) => {
  // None in a sheet, which lies above all screens.
  const screen = useContext(NavigationContext);
  const announce = useEffectEvent((text: string) => {
    if (screen?.isFocused() !== false) accessibility.announce(text);
  });
  useEffect(() => {
    if (text) announce(text);
  }, [text]);
};

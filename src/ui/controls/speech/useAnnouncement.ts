import {NavigationContext} from '@react-navigation/native';
import {createContext, useContext, useEffect, useEffectEvent} from 'react';
import {accessibility} from '../../../platform/accessibility';

/** False around what is drawn beside the part of a screen that shows. */
export const IsInSight = createContext(true);

/** Has the screen reader say a text as soon as there is one, wherever it reads. What is out of sight says nothing. */
export const useAnnouncement = (text?: string) => {
  const isInSight = useContext(IsInSight);
  // None in a sheet, which lies above all screens.
  const screen = useContext(NavigationContext);
  const announce = useEffectEvent((text: string) => {
    if (screen?.isFocused() !== false) accessibility.announce(text);
  });
  useEffect(() => {
    if (text && isInSight) announce(text);
  }, [text, isInSight]);
};

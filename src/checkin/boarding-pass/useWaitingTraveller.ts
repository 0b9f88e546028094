import {useNavigation} from '@react-navigation/native';
import {useRef} from 'react';

/**
 * Whether somebody still waits for what they have pressed for. Who has closed the sheet or left the screen may hold
 * the pass to a scanner by now: nothing opens above it.
 */
export const useWaitingTraveller = () => {
  const {isFocused} = useNavigation();
  const waits = useRef(0);
  const giveUp = () => {
    waits.current += 1;
  };
  /** Gives a question that is answered with no once there is another wait, or none. */
  const beginWait = () => {
    giveUp();
    const wait = waits.current;
    return () => isFocused() && waits.current === wait;
  };
  return {beginWait, giveUp};
};

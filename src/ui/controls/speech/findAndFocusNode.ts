import type {RefObject} from 'react';
import type {HostInstance} from 'react-native';
import {accessibility} from '../../../platform/accessibility';

// A screen reader that still reads the last screen overhears the first request.
const DELAYS = [250, 500];

/** Moves the screen reader to an element. */
export const findAndFocusNode = ({current}: RefObject<HostInstance | null>) => {
  if (!current) return;
  const move = accessibility.moveFocusTo(current);
  for (const delay of DELAYS) setTimeout(move, delay);
};

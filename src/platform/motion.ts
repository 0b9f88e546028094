import {AccessibilityInfo} from 'react-native';
import type {GetGlideTime} from './motion.types';

let isUnwanted = false;
const remember = (answer: boolean) => {
  isUnwanted = answer;
};
AccessibilityInfo.isReduceMotionEnabled().then(remember);
AccessibilityInfo.addEventListener('reduceMotionChanged', remember);

export const getGlideTime: GetGlideTime = wantedTime => (isUnwanted ? 0 : wantedTime);

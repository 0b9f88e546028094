import {AccessibilityInfo} from 'react-native';
import type {Accessibility} from './accessibility.types';

const hidden = {
  accessible: false,
  accessibilityElementsHidden: true,
  importantForAccessibility: 'no-hide-descendants',
};

export const accessibility: Accessibility = {
  speak: ({role, label, hint, state, value, language}) => ({
    accessible: true,
    accessibilityRole: role,
    accessibilityLabel: label,
    accessibilityHint: hint,
    accessibilityState: state,
    accessibilityValue: value,
    // No voice speaks a market such as "en-EU".
    accessibilityLanguage: language.split('-')[0],
  }),
  hide: () => hidden,
  moveFocusTo: element => () => {
    // An element that has gone meanwhile ends the app on Android.
    if (element.current) AccessibilityInfo.sendAccessibilityEvent(element.current, 'focus');
  },
  announce: text => AccessibilityInfo.announceForAccessibilityWithOptions(text, {queue: true}),
};

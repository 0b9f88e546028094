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
    accessibilityLanguage: language,
  }),
  hide: () => hidden,
  moveFocusTo: element => () => AccessibilityInfo.sendAccessibilityEvent(element, 'focus'),
  announce: text => AccessibilityInfo.announceForAccessibilityWithOptions(text, {queue: true}),
};

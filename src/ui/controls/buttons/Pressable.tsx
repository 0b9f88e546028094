/*
 * Wraps React Native's pressable in the accessibility layer and hands it the button role.
 */
import {Pressable as PlatformPressable} from 'react-native';
import {AccessibilityRoles} from '../speech/AccessibilityRoles';
import {withAccessibility} from '../speech/withAccessibility';

export const Pressable = withAccessibility(PlatformPressable, AccessibilityRoles.BUTTON);

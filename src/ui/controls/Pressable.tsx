/*
 * Wraps the platform's Pressable in withAccessibility, which is given the button role.
 */
import {Pressable as PlatformPressable} from 'react-native';
import {AccessibilityRoles} from './AccessibilityRoles';
import {withAccessibility} from './withAccessibility';

export const Pressable = withAccessibility(PlatformPressable, AccessibilityRoles.BUTTON);

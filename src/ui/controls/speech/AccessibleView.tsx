/*
 * Makes the platform's plain view speak, as text unless told otherwise.
 */
import {View} from 'react-native';
import {AccessibilityRoles} from './AccessibilityRoles';
import {withAccessibility} from './withAccessibility';

export const AccessibleView = withAccessibility(View, AccessibilityRoles.TEXT);

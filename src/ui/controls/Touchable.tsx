import {TouchableOpacity} from 'react-native';
import {AccessibilityRoles} from './AccessibilityRoles';
import {withAccessibility} from './withAccessibility';

/** Fades while it is pressed. */
export const Touchable = withAccessibility(TouchableOpacity, AccessibilityRoles.BUTTON);

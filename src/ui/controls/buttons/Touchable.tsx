import {TouchableOpacity} from 'react-native';
import {AccessibilityRoles} from '../speech/AccessibilityRoles';
import {withAccessibility} from '../speech/withAccessibility';

/** Fades while it is pressed. */
export const Touchable = withAccessibility(TouchableOpacity, AccessibilityRoles.BUTTON);

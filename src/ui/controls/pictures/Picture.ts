import {Image} from 'react-native';
import {AccessibilityRoles} from '../speech/AccessibilityRoles';
import {withAccessibility} from '../speech/withAccessibility';

/** The platform's own picture view. Screens use `Image`, `Logo` or `Flag`. */
export const Picture = withAccessibility(Image, AccessibilityRoles.IMAGE);

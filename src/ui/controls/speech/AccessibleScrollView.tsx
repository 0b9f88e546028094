import type {ComponentPropsWithRef} from 'react';
import {ScrollView} from 'react-native';
import {AccessibilityRoles} from './AccessibilityRoles';
import {withAccessibility} from './withAccessibility';

// As an element of its own it would be read at once, and nothing in it could be reached.
const Contents = (props: ComponentPropsWithRef<typeof ScrollView>) => (
  <ScrollView tabIndex={0} {...props} accessible={false} />
);

export const AccessibleScrollView = withAccessibility(Contents, AccessibilityRoles.ADJUSTABLE);

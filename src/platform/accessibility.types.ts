import type {RefObject} from 'react';
import type {AccessibilityProps, AccessibilityRole, HostInstance} from 'react-native';

/** What a screen reader is told of an element. */
export type Spoken = {
  /** Without one the platform says what the element is, as of a text field. */
  role?: AccessibilityRole;
  label?: string;
  hint?: string;
  state?: AccessibilityProps['accessibilityState'];
  value?: AccessibilityProps['accessibilityValue'];
  language: string;
};

export type Accessibility = {
  /** The properties that make a view speak. */
  speak: (spoken: Spoken) => object;
  /** The properties that hide a view and all that it holds; touch still reaches it. */
  hide: (role?: AccessibilityRole) => object;
  /** Gives what moves the focus there, unless the user has moved on since or the element has gone. */
  moveFocusTo: (element: RefObject<HostInstance | null>) => () => void;
  /** Says a text and leaves the focus where it is. */
  announce: (text: string) => void;
};

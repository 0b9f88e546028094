import {type ComponentPropsWithRef, createElement, type ElementType} from 'react';
import type {AccessibilityProps} from 'react-native';
import {accessibility} from '../../../platform/accessibility';
import {type AccessibilityRoleName, AccessibilityRoles} from './AccessibilityRoles';
import {useSpokenLanguage} from './SpokenLanguage';

export type SpokenProps = {
  /** False hides the control, and all that it holds, from the screen reader. */
  accessible?: boolean;
  accessibilityRole?: AccessibilityRoleName;
  accessibilityLabel?: string;
  accessibilityHint?: string;
  accessibilityState?: AccessibilityProps['accessibilityState'];
  accessibilityValue?: AccessibilityProps['accessibilityValue'];
};

const nameOf = (control: ElementType) =>
  typeof control === 'string' ? control : (control.displayName ?? control.name);

/** Lets a control speak to the screen reader, in the user's language, with a role of its own. */
export const withAccessibility = <Control extends ElementType>(
  control: Control,
  defaultRole?: AccessibilityRoleName,
) => {
  type Props = Omit<ComponentPropsWithRef<Control>, keyof SpokenProps> & SpokenProps;
  // biome-ignore lint/correctness/noComponentHookFactories: called once for each control, when its file is read.
  const Accessible = ({
    accessible = true,
    accessibilityRole: role = defaultRole,
    accessibilityLabel,
    accessibilityHint: hint,
    accessibilityState: state,
    accessibilityValue: value,
    ...others
  }: Props) => {
    const language = useSpokenLanguage();
    // A label that repeats the text says nothing more.
    const isRepeated =
      role === AccessibilityRoles.TEXT && 'text' in others && others.text === accessibilityLabel;
    const label = isRepeated ? undefined : accessibilityLabel;
    const spoken = accessible
      ? accessibility.speak({role, label, hint, state, value, language})
      : accessibility.hide(role);
    return createElement(control as ElementType, {...others, ...spoken});
  };
  Accessible.displayName = `withAccessibility(${nameOf(control)})`;
  return Accessible;
};

/**
 * Lists the roles a control may have for the screen reader; `as const` keeps the literal strings,
 * from which the type is derived.
 */
export const AccessibilityRoles = {
  BUTTON: 'button',
  LINK: 'link',
  HEADER: 'header',
  TEXT: 'text',
  IMAGE: 'image',
  SWITCH: 'switch',
  CHECKBOX: 'checkbox',
  TAB: 'tab',
  COMBOBOX: 'combobox',
  MENU: 'menu',
  MENUITEM: 'menuitem',
  ALERT: 'alert',
  SUMMARY: 'summary',
  RADIO: 'radio',
  ADJUSTABLE: 'adjustable',
  NONE: 'none',
} as const;

export type AccessibilityRoleName = (typeof AccessibilityRoles)[keyof typeof AccessibilityRoles];

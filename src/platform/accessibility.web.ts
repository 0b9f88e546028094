import type {KeyboardEvent} from 'react';
import type {AccessibilityRole} from 'react-native';
import type {Accessibility, Spoken} from './accessibility.types';
import {lastAct} from './browser/lastAct';

type Page = {
  role?: string;
  /** Where the page says that something is selected or checked. */
  chosen?: 'aria-checked' | 'aria-selected' | 'aria-pressed';
  /** States that the role does not go without. */
  least?: object;
};

const button: Page = {role: 'button', chosen: 'aria-pressed'};
const group: Page = {role: 'group'};

/** Only what a page knows: its menus and sliders ask for more than the phone's. */
const PAGE: Partial<Record<AccessibilityRole, Page>> = {
  adjustable: group,
  alert: {role: 'alert'},
  button,
  checkbox: {role: 'checkbox', chosen: 'aria-checked', least: {'aria-checked': false}},
  combobox: {role: 'combobox', least: {'aria-expanded': false}},
  header: {role: 'heading', least: {'aria-level': 1}},
  link: {role: 'link'},
  menu: group,
  menuitem: button,
  radio: {role: 'radio', chosen: 'aria-checked', least: {'aria-checked': false}},
  summary: group,
  switch: {role: 'switch', chosen: 'aria-checked', least: {'aria-checked': false}},
  tab: {role: 'tab', chosen: 'aria-selected', least: {'aria-selected': false}},
};

const PRESSED = new Set<AccessibilityRole>([
  'button',
  'checkbox',
  'combobox',
  'link',
  'menuitem',
  'radio',
  'switch',
  'tab',
]);

const pressWith = (key: string) => (event: KeyboardEvent<HTMLElement>) => {
  if (event.key !== key || event.target !== event.currentTarget) return;
  event.preventDefault();
  event.currentTarget.click();
};

const STEPS: Partial<Record<string, number>> = {ArrowDown: 1, ArrowRight: 1, ArrowUp: -1, ArrowLeft: -1};

/** Arrow keys go round the choices of a group, and choose the one that they come to. */
const pressRadio = (event: KeyboardEvent<HTMLElement>) => {
  pressWith(' ')(event);
  const step = STEPS[event.key];
  const group = event.currentTarget.closest('[role=radiogroup]');
  if (!step || !group) return;
  event.preventDefault();
  const choices = Array.from(group.querySelectorAll<HTMLElement>('[role=radio]:not([aria-disabled=true])'));
  const next = choices.at((choices.indexOf(event.currentTarget) + step) % choices.length);
  next?.focus();
  next?.click();
};

/** What a page does with keys where the toolkit leaves that to elements of the browser. */
const KEYS: Partial<Record<AccessibilityRole, (event: KeyboardEvent<HTMLElement>) => void>> = {
  checkbox: pressWith(' '),
  link: pressWith('Enter'),
  radio: pressRadio,
  switch: pressWith(' '),
  tab: pressWith(' '),
};

const descriptions = new Map<string, string>();

/** The page describes an element by the id of another one, which may be hidden. */
const describe = (text: string) => {
  const known = descriptions.get(text);
  if (known) return known;
  const element = document.createElement('div');
  element.id = `description-${descriptions.size}`;
  element.hidden = true;
  element.textContent = text;
  document.body.append(element);
  descriptions.set(text, element.id);
  return element.id;
};

let pageLanguage = '';

/** All elements have the language of the page. Given to each, it would slow down every text. */
const setLanguage = (language: string) => {
  if (language === pageLanguage) return;
  pageLanguage = language;
  document.documentElement.lang = language;
};

const toStates = ({role, state = {}}: Spoken) => {
  const {chosen = 'aria-current', least} = (role && PAGE[role]) ?? {};
  const isChosen = state.checked ?? state.selected;
  return {
    ...least,
    ...(isChosen !== undefined && {[chosen]: isChosen}),
    ...(state.expanded !== undefined && {'aria-expanded': state.expanded}),
    ...(state.busy !== undefined && {'aria-busy': state.busy}),
    // Pressables overwrite the first of the two, touchables the second.
    ...(state.disabled && {'aria-disabled': true, accessibilityDisabled: true}),
  };
};

/** A frame does not tell which of its elements has the focus. */
const FIELDS = 'input, textarea, iframe';
const ANNOUNCED = 1000;
let announcer: HTMLElement | undefined;

const announce = (text: string) => {
  if (!announcer) {
    announcer = document.createElement('div');
    announcer.setAttribute('aria-live', 'polite');
    announcer.style.cssText = 'position:absolute;width:1px;height:1px;overflow:hidden;clip-path:inset(50%)';
    document.body.append(announcer);
  }
  if (Array.from(announcer.children).some(({textContent}) => textContent === text)) return;
  const line = document.createElement('p');
  line.textContent = text;
  announcer.append(line);
  // Or it would be found there later, and the same text could not be said again.
  setTimeout(() => line.remove(), ANNOUNCED);
};

export const accessibility: Accessibility = {
  speak: spoken => {
    const {role, label, hint, value, language} = spoken;
    setLanguage(language);
    const description = [value?.text, hint].filter(Boolean).join('. ');
    return {
      // Texts and pictures have a role only with a name: the label is read then, and not what it holds.
      role: role && (PAGE[role]?.role ?? (label ? 'img' : undefined)),
      'aria-label': label,
      'aria-describedby': description ? describe(description) : undefined,
      ...toStates(spoken),
      ...(role && KEYS[role] && {onKeyDown: KEYS[role]}),
    };
  },
  hide: role => ({'aria-hidden': true, ...(role && PRESSED.has(role) && {tabIndex: -1})}),
  moveFocusTo: target => {
    const asked = performance.now();
    let hasArrived = false;
    return () => {
      const element = target.current;
      // A screen reader moves on without a key that the page would see.
      if (hasArrived || !(element instanceof HTMLElement)) return;
      // In a page the keyboard goes where the screen reader goes, and somebody is typing.
      if (document.activeElement?.matches(FIELDS) && !element.matches(FIELDS))
        return announce(element.getAttribute('aria-label') ?? element.textContent);
      const hasMovedOn = lastAct.time > asked;
      if (hasMovedOn) return;
      if (!element.matches('button, a[href], input, textarea, [tabindex]')) {
        element.tabIndex = -1;
        // Nothing to press there, so nothing to mark.
        element.style.outline = 'none';
      }
      element.focus({focusVisible: lastAct.isKey});
      hasArrived = document.activeElement === element;
    };
  },
  announce,
};

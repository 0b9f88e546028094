import {takeWindowBack} from './browser/history';
import type {HoldScreenBehind} from './screenBehind.types';

const setHeld = (isHeld: boolean) => {
  const screen = document.getElementById('root');
  screen?.toggleAttribute('inert', isHeld);
  // Not every screen reader knows the other one.
  if (isHeld) screen?.setAttribute('aria-hidden', 'true');
  else screen?.removeAttribute('aria-hidden');
};

/** In milliseconds. By then a window has faded, and given the focus back to what had opened it. */
const CLOSED = 500;

/** What had opened a window may have left meanwhile, as a form does while it searches. */
const findPlaceAgain = () => {
  if (document.activeElement !== document.body) return;
  const buttons = Array.from(document.querySelectorAll<HTMLElement>('#root button:enabled'));
  const first = buttons.find(button => button.getClientRects().length > 0 && !button.closest('[inert]'));
  first?.focus({preventScroll: true});
};

export const holdScreenBehind: HoldScreenBehind = onBack => {
  setHeld(true);
  const letGo = takeWindowBack(onBack);
  return () => {
    setHeld(false);
    letGo();
    setTimeout(findPlaceAgain, CLOSED);
  };
};

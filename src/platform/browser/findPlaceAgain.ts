import {lastAct} from './lastAct';

/** In milliseconds. By then a window has faded and given the focus back, and a screen has taken it where it wants. */
const SETTLED = 600;

/** What had the focus last on a screen. In Safari a button that is pressed does not get it. */
let lastPlace: Element | undefined;
globalThis.addEventListener?.('focusin', ({target}) => {
  if (target instanceof Element && target.closest('#root')) lastPlace = target;
});

/** While a tab loads there is only the bar below it. */
const PLACES = '#root :is(button:enabled, [role=tab][aria-selected=true])';

const look = () => {
  if (document.activeElement !== document.body || lastPlace?.isConnected !== false) return;
  for (const place of document.querySelectorAll<HTMLElement>(PLACES)) {
    if (!place.offsetParent || place.closest('[inert]')) continue;
    place.focus({preventScroll: true, focusVisible: lastAct.isKey});
    return;
  }
};

/**
 * Who stood on something that has left, as a form does while it searches, goes on at the top of the screen. Else the
 * keyboard and the screen reader would be nowhere.
 */
export const findPlaceAgain = () => {
  const left = performance.now();
  // Whoever already scrolls with the space bar would press what gets the focus.
  const timer = setTimeout(() => lastAct.time <= left && look(), SETTLED);
  return () => clearTimeout(timer);
};

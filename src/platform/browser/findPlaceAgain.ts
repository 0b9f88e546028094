import {lastAct} from './lastAct';

/** In milliseconds. By then a window has faded and given the focus back, and a screen has taken it where it wants. */
const SETTLED = 600;

/** What had the focus last on a screen. In Safari a button that is pressed does not get it. */
let lastPlace: Element | undefined;
globalThis.addEventListener?.('focusin', ({target}) => {
  if (target instanceof Element && target.closest('#root')) lastPlace = target;
});

const look = () => {
  if (document.activeElement !== document.body || lastPlace?.isConnected !== false) return;
  const places = Array.from(document.querySelectorAll<HTMLElement>('#root button:enabled')).filter(
    place => place.offsetParent && !place.closest('[inert]'),
  );
  const isBack = ({textContent}: Element) => textContent && textContent === lastPlace?.textContent;
  const place = places.find(isBack) ?? places[0];
  place?.focus({preventScroll: true, focusVisible: lastAct.isKey});
};

/**
 * Who stood on something that has left goes on at the top of the screen, or with the same button when it has come
 * back, as that of a form does after its search. Else the keyboard and the screen reader would be nowhere.
 */
export const findPlaceAgain = () => {
  const left = performance.now();
  // Whoever already scrolls with the space bar would press what gets the focus.
  const timer = setTimeout(() => lastAct.time <= left && look(), SETTLED);
  return () => clearTimeout(timer);
};

// What is pressed may leave with the press, as the last message of a page does.
globalThis.addEventListener?.('click', findPlaceAgain, true);

import {isText, type View} from './views';

/** A text as it is seen, or as a screen reader tells it. */
export type Words = string | RegExp;

const isHidden = ({props, name}: View) =>
  props.display === 'none' ||
  props.importantForAccessibility === 'no-hide-descendants' ||
  props.accessibilityElementsHidden === true ||
  (name === 'RNSScreen' && props.activityState === 0);

const textOf = (view: View): string =>
  view.name === 'RCTRawText' ? String(view.props.text) : view.children.map(textOf).join('');

/** What is seen of a view, or told by a screen reader. */
export const wordsOf = (view: View) =>
  [view.props.accessibilityLabel, isText(view) && textOf(view)].flatMap(text =>
    typeof text === 'string' ? [text.replace(/\s+/g, ' ').trim()] : [],
  );

/** Labels often say more after what is seen: "iDEAL, free of charge". */
export const isMeant = (words: Words) => (view: View) =>
  [...wordsOf(view), String(view.props.testID)].some(name =>
    typeof words === 'string'
      ? name === words || [',', '.'].some(end => name.startsWith(words + end))
      : words.test(name),
  );

export const withAllIn = (views: View[], found: View[] = []) => {
  for (const view of views) {
    found.push(view);
    withAllIn(view.children, found);
  }
  return found;
};

/** The one that was opened last, over all screens. */
export const findWindow = (views: View[]) =>
  withAllIn(views)
    .filter(({name, props}) => name === 'RCTModalHostView' && props.visible !== false)
    .at(-1);

/** Of a stack only the last screen can be seen. */
const withoutHidden = (views: View[], found: View[] = []) => {
  for (const view of views) {
    if (isHidden(view)) continue;
    found.push(view);
    withoutHidden(view.name === 'RNSScreenStack' ? view.children.slice(-1) : view.children, found);
  }
  return found;
};

export const getVisible = (views: View[]) => {
  const window = findWindow(views);
  return withoutHidden(window ? [window] : views);
};

import type {View} from './views';

/** As navigators call a screen that is open: its name, and letters that tell it from others. */
const KEY = /-[\w-]{21}$/;
const TAB = '-tab-bar-item-container';

/** The name of the screen that a view holds, or of the tab that is chosen. */
const nameOf = ({props}: View) => {
  const {screenId, testID, accessibilityState} = props;
  if (typeof screenId === 'string') return screenId.replace(KEY, '');
  const isChosen = (accessibilityState as {selected?: boolean} | undefined)?.selected;
  return isChosen && typeof testID === 'string' && testID.endsWith(TAB)
    ? testID.slice(0, -TAB.length)
    : undefined;
};

/** What is open, the screen on top last. */
export const getScreens = (views: View[]): string[] =>
  views.flatMap(view => [nameOf(view) ?? [], getScreens(view.children)].flat());

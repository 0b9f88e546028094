import {FlashList, type FlashListProps} from '@shopify/flash-list';
import {AccessibilityRoles} from './AccessibilityRoles';
import {type SpokenProps, withAccessibility} from './withAccessibility';

// As an element of its own it would be read at once, and nothing in it could be reached.
const Contents = <Item,>(props: FlashListProps<Item>) => (
  <FlashList tabIndex={0} {...props} accessible={false} />
);

/** Draws only the rows that are in sight. */
export const AccessibleList = withAccessibility(Contents, AccessibilityRoles.MENU) as <Item>(
  props: FlashListProps<Item> & SpokenProps,
) => React.ReactNode;

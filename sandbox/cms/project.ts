/*
 * Walks from each page through the items it links, depth first, and gives each distinct item one
 * unique name. The two maps it returns mirror each other, so an item can be found by name and a
 * name by item.
 */
import type {Item, Value} from './writing';

/** Everything that the editors wrote, by name, each page before what it links. */
export type Project = {items: ReadonlyMap<string, Item>; codenames: ReadonlyMap<Item, string>};

export const isLink = (value: Value): value is Item | Item[] => Array.isArray(value) || 'values' in value;

export const getLinkedItems = ({values}: Item, isAsked = (_element: string) => true) =>
  Object.entries(values).flatMap(([element, value]) =>
    isLink(value) && isAsked(element) ? [value].flat().map((item, index) => ({item, element, index})) : [],
  );

export const createProject = (pages: readonly Item[]): Project => {
  const items = new Map<string, Item>();
  const codenames = new Map<Item, string>();
  const add = (item: Item, place: string) => {
    // Has to come before the check for duplicate names: an item that is shared, or that links back
    // to itself, ends here instead of throwing.
    if (codenames.has(item)) return;
    const codename = item.codename ?? place;
    if (items.has(codename)) throw new Error(`Two items of the CMS are called "${codename}"`);
    items.set(codename, item);
    codenames.set(item, codename);
    // The first of several adds no number: `home_cards`, then `home_cards1`.
    for (const {item: linked, element, index} of getLinkedItems(item))
      add(linked, `${codename}_${element}${index || ''}`);
  };
  for (const page of pages) add(page, page.type);
  return {items, codenames};
};

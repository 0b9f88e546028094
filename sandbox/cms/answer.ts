/*
 * Answers questions about content in JSON: for one item, for a filtered list or for the languages.
 * The question picks the language, the elements and the depth, while the circumstances bring the
 * project, the origin, the time and what is withheld. answerItem and answerItems both take their
 * helpers from answerWith, so an element is shown or hidden by the same rule in an item and in
 * what it links. No state is kept between answers, and the time is passed in, so the same input
 * gives the same answer.
 */
import {createHash} from 'node:crypto';
import {projectModel} from '../../src/content/access/projectModel';
import {textIn} from '../texts';
import {getLinkedItems, isLink, type Project} from './project';
import {HEIGHT, WIDTH} from './shapes';
import type {Item, Value} from './writing';

export type Question = {
  language: string;
  /** How many levels of linked items come along. */
  depth: number;
  /** Hold for linked items too; no elements stands for all. */
  elements: readonly string[];
  excludedElements: readonly string[];
};

export type Filter = {path: string; operator: string; values: readonly string[]};

/** What an answer depends on besides the question. */
export type Circumstances = {
  project: Project;
  origin: string;
  now: Date;
  /** Items and elements that the editors took away. */
  withheld: readonly string[];
};

/**
 * A list goes out whole, in one answer; just its count is added each time.
 */
const PAGINATION = {skip: 0, limit: 0, next_page: ''};

/**
 * Derives the id from the codename, so it stays the same between runs without being stored. The 32
 * hexadecimal digits are cut after 8, 12, 16 and 20 of them, which gives groups of 8-4-4-4-12.
 */
const toId = (codename: string) =>
  createHash('md5')
    .update(codename)
    .digest('hex')
    .replace(/^(.{8})(.{4})(.{4})(.{4})/, '$1-$2-$3-$4-');

/**
 * The name carries ".svg" and the address doesn't: "sea-3" becomes "sea-3.svg" under
 * /cms/pictures/sea-3.
 */
const toAsset = (drawing: string, origin: string) => ({
  name: `${drawing}.svg`,
  description: null,
  type: 'image/svg+xml',
  size: 0,
  url: `${origin}/cms/pictures/${drawing}`,
  width: WIDTH,
  height: HEIGHT,
  renditions: {},
});

/**
 * Tells the kind of a value by the key it has. A text in several languages has none of these keys,
 * so it must come last, as what remains.
 */
const toElement = (value: Value, language: string, {project, origin, now}: Circumstances) => {
  // One link and a list of links both end as a list of codenames. Withheld items are still named
  // here, while getModularContent leaves them out.
  if (isLink(value))
    return {type: 'modular_content', value: [value].flat().map(item => project.codenames.get(item))};
  if ('html' in value)
    return {
      type: 'rich_text',
      images: {},
      links: {},
      modular_content: [],
      value: textIn(value.html, language).replaceAll('href="site:', `href="${origin}/${language}`),
    };
  if ('choice' in value) return {type: 'multiple_choice', value: value.choice};
  if ('images' in value) return {type: 'asset', value: value.images.map(image => toAsset(image, origin))};
  // The date is a function of now, so it moves along with the clock of the circumstances. An
  // invalid date would make toISOString throw.
  if ('date' in value) return {type: 'date_time', value: value.date(now).toISOString()};
  if ('sitePath' in value) return {type: 'text', value: `${origin}/${language}${value.sitePath}`};
  return {type: 'text', value: textIn(value, language)};
};

const answerWith = (question: Question, circumstances: Circumstances) => {
  const {language, elements, excludedElements} = question;
  const {project, now, withheld} = circumstances;
  // Leaving out wins over asking: with elements a and b and b excluded, just a remains. An empty
  // list of elements asks for everything that isn't excluded or withheld.
  const isAsked = (element: string) =>
    (elements.length === 0 || elements.includes(element)) &&
    !excludedElements.includes(element) &&
    !withheld.includes(element);

  // Reads the same list as isAsked does for elements, so a name that an item and an element share
  // hides both.
  const isPublished = (item: Item) => !withheld.includes(project.codenames.get(item) ?? '');

  // Makes the same shape for an item that was asked for and for one that comes along by a link.
  // The elements are filtered before they are converted, so nothing is worked out for those that
  // stay away.
  const toJson = (item: Item) => {
    const codename = project.codenames.get(item) ?? item.type;
    return {
      system: {
        id: toId(codename),
        name: codename,
        codename,
        language: textIn({nl: 'nl', en: 'en', fr: 'fr'}, language),
        type: item.type,
        collection: 'default',
        sitemap_locations: [],
        last_modified: now.toISOString(),
        workflow: 'default',
        workflow_step: 'published',
      },
      elements: Object.fromEntries(
        Object.entries(item.values)
          .filter(([element]) => isAsked(element))
          .map(([element, value]) => [
            element,
            {name: element, ...toElement(value, language, circumstances)},
          ]),
      ),
    };
  };

  // Goes down the links one level per round. If A links B and B links C, depth 1 brings B, depth 2
  // brings B and C, and depth 0 brings nothing. The set keeps an item once, but it doesn't stop
  // the walk: links in a circle end because the depth runs out. The items at the start are added
  // just when something links back to them.
  const getModularContent = (items: readonly Item[]) => {
    const found = new Set<Item>();
    let level = items;
    for (let depth = 0; depth < question.depth; depth++) {
      // Withheld items drop out before the next round, so what is linked through them alone stays
      // away too.
      level = level.flatMap(item => getLinkedItems(item, isAsked).map(link => link.item)).filter(isPublished);
      for (const item of level) found.add(item);
    }
    return Object.fromEntries(Array.from(found, item => [project.codenames.get(item), toJson(item)]));
  };

  return {toJson, getModularContent, isPublished};
};

/** Nothing for a name that no item has. */
export const answerItem = (codename: string, question: Question, circumstances: Circumstances) => {
  const item = circumstances.project.items.get(codename);
  const {toJson, getModularContent, isPublished} = answerWith(question, circumstances);
  // A withheld item gives the same undefined as an unknown name, so the caller can't tell the two
  // apart.
  return item && isPublished(item)
    ? {item: toJson(item), modular_content: getModularContent([item])}
    : undefined;
};

type Test = (found: readonly unknown[], asked: readonly string[]) => boolean;
/**
 * Without asked values this passes, since every holds for an empty list, while hasOne then fails.
 */
const hasAll: Test = (found, asked) => asked.every(value => found.includes(value));
const hasOne: Test = (found, asked) => asked.some(value => found.includes(value));
/**
 * An operator stands for one of two tests. On a list, eq is no stricter than contains: it passes
 * once the asked values are among those found, whatever else is there.
 */
const OPERATORS: Partial<Record<string, Test>> = {
  eq: hasAll,
  contains: hasAll,
  all: hasAll,
  in: hasOne,
  any: hasOne,
};

export const isFilter = ({path, operator}: Filter) =>
  /^(system|elements)\./.test(path) && operator in OPERATORS;

/** In the order in which they were written. */
export const answerItems = (filters: readonly Filter[], question: Question, circumstances: Circumstances) => {
  const {toJson, getModularContent, isPublished} = answerWith(question, circumstances);

  /** What a filter compares: a text, or the codenames of a list. */
  const getTexts = (item: Item, codename: string, path: string): readonly unknown[] => {
    // Type and codename belong to the item itself and aren't among its values, so they are
    // answered before the elements are looked up.
    if (path === 'system.type') return [item.type];
    if (path === 'system.codename') return [codename];
    const value = item.values[path.replace('elements.', '')];
    // Goes through toElement, so a filter compares what the answer would show, in the language of
    // the question. An element that the item lacks ends as [undefined], which equals no asked
    // text.
    const written = value && toElement(value, question.language, circumstances).value;
    return [written]
      .flat()
      .map(entry => (typeof entry === 'object' && 'codename' in entry ? entry.codename : entry));
  };

  // Spreading the project's items keeps their order. Without filters all published items pass;
  // with several, an item has to pass each. An operator for which no test is found yields
  // undefined, which counts as a failure, so nothing matches.
  const items = [...circumstances.project.items]
    .filter(
      ([codename, item]) =>
        isPublished(item) &&
        filters.every(({path, operator, values}) =>
          OPERATORS[operator]?.(getTexts(item, codename, path), values),
        ),
    )
    .map(([, item]) => item);
  return {
    items: items.map(toJson),
    modular_content: getModularContent(items),
    pagination: {...PAGINATION, count: items.length},
  };
};

export const answerLanguages = () => {
  // These ids come from the codename as well, in the same way as those of items.
  const languages = Object.values(projectModel.languages).map(({codename, name}) => ({
    system: {id: toId(codename), name, codename},
  }));
  return {languages, pagination: {...PAGINATION, count: languages.length}};
};

/*
 * Plays the delivery side of a CMS: languages, single items, filtered lists and pictures. The
 * query of a request is split into a question (language, depth, elements) and filters, and both go
 * with the circumstances of the world to the functions that answer. The project is built once,
 * when the module loads, and shared by the requests.
 */
import {Resvg} from '@resvg/resvg-js';
import {
  answerItem,
  answerItems,
  answerLanguages,
  type Circumstances,
  type Filter,
  isFilter,
  type Question,
} from '../cms/answer';
import {content} from '../cms/content';
import {draw} from '../cms/drawings';
import {createProject} from '../cms/project';
import type {Ask, Reply, Route} from '../route';
import {now, type World} from '../world';

const project = createProject(content);

/**
 * Splitting an empty text would give a list with one empty name, so it becomes an empty list here.
 */
const toList = (text: string | null) => (text ? text.split(',') : []);

const readQuestion = ({searchParams}: URL): Question => ({
  language: searchParams.get('language') ?? 'default',
  depth: Number(searchParams.get('depth') ?? 1),
  elements: toList(searchParams.get('elements')),
  excludedElements: toList(searchParams.get('excludeElements')),
});

/**
 * Names that are not in this list are taken for filters, so a parameter added to the question has
 * to be added here too.
 */
const NO_FILTERS = ['language', 'depth', 'elements', 'excludeElements'];

/** "elements.code[in]=AMS,FAO"; without an operator the value has to be equal. */
const readFilters = ({searchParams}: URL): Filter[] =>
  Array.from(searchParams)
    .filter(([name]) => !NO_FILTERS.includes(name))
    .map(([name, value]) => {
      // "elements.code[in]" splits into "elements.code", "in" and an empty rest. A name without
      // brackets stays whole and gets "eq", whose value keeps its commas.
      const [path = name, operator = 'eq'] = name.split(/[[\]]/);
      return {path, operator, values: operator === 'eq' ? [value] : value.split(',')};
    });

const refuse = (status: number, message: string): Reply => ({
  status,
  json: {message, request_id: '', error_code: status === 404 ? 100 : 5, specific_code: 0},
});

const getCircumstances = ({url}: Ask, world: World): Circumstances => ({
  project,
  origin: url.origin,
  now: new Date(now(world)),
  withheld: world.withheldContent,
});

/** Browsers draw the lines themselves, phones need points. */
const getPicture = ({url: {searchParams}, params, headers}: Ask): Reply => {
  // A missing size, zero and text that is no number all become undefined.
  const [width, height] = ['w', 'h'].map(name => Number(searchParams.get(name)) || undefined);
  const svg = draw(params.name ?? '', searchParams.get('rect')?.split(',').map(Number), width, height);
  if (!svg) return {status: 404};
  // One address gives SVG or PNG depending on the accept header, so caches have to keep the two
  // apart.
  const caching = {'cache-control': 'public, max-age=86400', vary: 'accept'};
  return headers.get('accept')?.includes('image/svg+xml')
    ? {body: svg, headers: {'content-type': 'image/svg+xml', ...caching}}
    : {
        body: new Uint8Array(new Resvg(svg).render().asPng()),
        headers: {'content-type': 'image/png', ...caching},
      };
};

/** The delivery service of the CMS, as its client library asks it. */
export const cmsRoutes: Route[] = [
  ['GET', '/cms/pictures/:name', getPicture],
  ['GET', '/cms/:environment/languages', () => ({json: answerLanguages()})],
  [
    'GET',
    '/cms/:environment/items/:codename',
    (ask, world) => {
      const {codename = ''} = ask.params;
      const json = answerItem(codename, readQuestion(ask.url), getCircumstances(ask, world));
      return json ? {json} : refuse(404, `The requested content item '${codename}' was not found.`);
    },
  ],
  [
    'GET',
    '/cms/:environment/items',
    (ask, world) => {
      const filters = readFilters(ask.url);
      // One unknown filter refuses the whole request before any items are looked up.
      const unknown = filters.find(filter => !isFilter(filter));
      if (unknown) return refuse(400, `There is no filter '${unknown.path}[${unknown.operator}]'.`);
      return {json: answerItems(filters, readQuestion(ask.url), getCircumstances(ask, world))};
    },
  ],
];

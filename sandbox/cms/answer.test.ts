import {everywhere} from '../texts';
import {answerItem, answerItems, type Question} from './answer';
import {createProject} from './project';
import {choices, html, type Item} from './writing';

const article = (codename: string, values: Item['values']): Item => ({codename, type: 'article', values});
const linked = (values: Item['values']): Item => ({type: 'person', values});
const city = linked({name: {nl: 'Lissabon', en: 'Lisbon', fr: 'Lisbonne'}});
const author = linked({name: everywhere('Ana'), city});
const texts = {nl: 'Zon', en: 'Sun', fr: 'Soleil', 'nl-be': 'Zonneke'};
const text = html(everywhere('<a href="site:/snow">Snow</a>'));
const project = createProject([
  article('sun', {title: texts, author, tags: choices('summer', 'sea')}),
  article('snow', {title: everywhere('Snow'), author, tags: choices('winter'), text}),
]);
const circumstances = {project, origin: 'http://sandbox', now: new Date(0), withheld: []};
const question: Question = {language: 'en', depth: 1, elements: [], excludedElements: []};

const ask = (changes: Partial<Question>, withheld: string[] = []) =>
  answerItem('sun', {...question, ...changes}, {...circumstances, withheld});

test.each([
  ['nl-be', 'Zonneke'],
  ['nl-nl', 'Zon'],
  ['fr-be', 'Soleil'],
  ['de-de', 'Sun'],
  ['xx', 'Sun'],
])('in %s the text of the next language stands in: %s', (language, title) => {
  expect(ask({language})?.item.elements.title?.value).toBe(title);
});

test('a link to the site leads to the language of the reader', () => {
  const answer = answerItem('snow', {...question, language: 'fr-be'}, circumstances);
  expect(answer?.item.elements.text?.value).toBe('<a href="http://sandbox/fr-be/snow">Snow</a>');
});

test.each([
  [0, []],
  [1, ['sun_author']],
  [9, ['sun_author', 'sun_author_city']],
])('%i levels of links bring %j', (depth, names) => {
  expect(Object.keys(ask({depth})?.modular_content ?? {})).toEqual(names);
});

test('element lists hold for linked items too, and what is left out links nothing', () => {
  const narrowed = ask({depth: 2, elements: ['author', 'city']});
  expect(Object.keys(narrowed?.item.elements ?? {})).toEqual(['author']);
  expect(Object.keys(narrowed?.modular_content.sun_author?.elements ?? {})).toEqual(['city']);
  expect(ask({excludedElements: ['author']})?.modular_content).toEqual({});
  expect(ask({}, ['title'])?.item.elements).not.toHaveProperty('title');
  expect(ask({}, ['sun'])).toBeUndefined();
});

test.each([
  ['system.type', 'eq', ['article'], ['sun', 'snow']],
  ['system.codename', 'in', ['snow', 'rain'], ['snow']],
  ['elements.title', 'eq', ['Sun'], ['sun']],
  ['elements.title', 'in', ['Sun', 'Snow'], ['sun', 'snow']],
  ['elements.tags', 'contains', ['sea'], ['sun']],
  ['elements.tags', 'any', ['sea', 'winter'], ['sun', 'snow']],
  ['elements.author', 'contains', ['sun_author'], ['sun', 'snow']],
  ['elements.nothing', 'contains', ['x'], []],
])('%s[%s]=%j finds %j', (path, operator, values, names) => {
  const {items} = answerItems([{path, operator, values}], question, circumstances);
  expect(items.map(({system}) => system.codename)).toEqual(names);
});

test('two items cannot have one name', () => {
  expect(() => createProject([article('sun', {}), article('sun', {})])).toThrow('sun');
});

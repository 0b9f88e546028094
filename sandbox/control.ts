import {existsSync, readFileSync} from 'node:fs';
import {extname, join} from 'node:path';
import {type Ask, json, notFound, type Reply, type Route} from './route';
import {createWorld, type NextAnswer, type World} from './world';

const change = (world: World, part: Partial<World>) => {
  Object.assign(world, part);
  return {json: {}};
};

const folder = join(__dirname, 'controlPage');
const TYPES: Readonly<Record<string, string>> = {'.js': 'text/javascript', '.css': 'text/css'};

/** Read each time, so that a change of the page shows at once. */
const servePart = (name = ''): Reply => {
  const type = TYPES[extname(name)];
  if (!type || !existsSync(join(folder, name))) return notFound;
  return {
    body: readFileSync(join(folder, name), 'utf8'),
    headers: {'content-type': `${type}; charset=utf-8`},
  };
};

/** What a tester can do from outside; the control page does the same by hand. */
export const controlRoutes: Route[] = [
  ['GET', '/sandbox', () => ({html: readFileSync(join(folder, 'page.html'), 'utf8')})],
  ['GET', '/sandbox/page/:name{(sections/)?\\w+\\.\\w+}', ({params}) => servePart(params.name)],
  ['GET', '/sandbox/world', (_, world) => ({json: world})],
  ['PATCH', '/sandbox/world', (ask, world) => change(world, json<World>(ask))],
  ['POST', '/sandbox/reset', (_, world) => change(world, createWorld())],
  [
    'POST',
    '/sandbox/next-answers',
    (ask: Ask, world) => {
      world.nextAnswers.push(json<NextAnswer>(ask) as NextAnswer);
      return {json: {}};
    },
  ],
];

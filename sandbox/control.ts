import {readFileSync} from 'node:fs';
import {join} from 'node:path';
import {type Ask, json, type Route} from './route';
import {createWorld, type NextAnswer, type World} from './world';

const change = (world: World, part: Partial<World>) => {
  Object.assign(world, part);
  return {json: {}};
};

const page = readFileSync(join(__dirname, 'controlPage.html'), 'utf8');

/** What a tester can do from outside; the control page does the same by hand. */
export const controlRoutes: Route[] = [
  ['GET', '/sandbox', () => ({html: page})],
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

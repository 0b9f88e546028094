/** @jest-environment node */
import {createApp} from './server';
import {createWorld} from './world';

/**
 * Sends a command to a new app and world under different headers, and expects either 200 with one
 * queued answer or 403 with none.
 */
const command = JSON.stringify({path: '/', status: 500});
/**
 * A form field that holds a whole request, with an `Origin` of its own; the origin outside it must
 * still decide.
 */
const inForm = `frame-request=${JSON.stringify({method: 'POST', headers: {Origin: 'http://sandbox'}, body: command})}`;

test.each([
  ['a script or a phone', {}, command, 1],
  ['its own page', {origin: 'http://sandbox', 'content-type': 'application/json'}, command, 1],
  ['a form of another page', {origin: 'http://evil.example', 'content-type': 'text/plain'}, command, 0],
  ['a page without an address', {origin: 'null', 'content-type': 'text/plain'}, command, 0],
  [
    'a form into a frame, with headers of its own',
    {origin: 'http://evil.example', 'content-type': 'text/plain', 'sec-fetch-dest': 'iframe'},
    inForm,
    0,
  ],
])('%s commands the sandbox: %#', async (_, headers, body, taken) => {
  const world = createWorld();
  const request = {method: 'POST', headers: headers as Record<string, string>, body};
  const {status} = await createApp(world).request('http://sandbox/sandbox/next-answers', request);
  // The length of the queue shows that a refused command also changed nothing.
  expect([status, world.nextAnswers.length]).toEqual(taken ? [200, 1] : [403, 0]);
});

/** @jest-environment node */
import {createApp} from '../server';
import {issueToken} from '../tokens';
import {createWorld} from '../world';

const world = createWorld();
const site = createApp(world);
const ask = (path: string, headers?: Record<string, string>) =>
  site.request(`http://127.0.0.1${path}`, {headers});
const abandon = (returnUrl: string, headers?: Record<string, string>) =>
  ask(`/api/session/abandonsession?returnUrl=${encodeURIComponent(returnUrl)}`, headers);
const bearer = (kind: 'login' | 'booking', holder: string) => ({
  authorization: `Bearer ${issueToken(world, kind, holder)}`,
});

test.each(['//elsewhere.example/', '/\\elsewhere.example', 'https://elsewhere.example/', ''])(
  'the way to the check-in does not lead to %p',
  async returnUrl => {
    expect((await abandon(returnUrl)).status).toBe(400);
  },
);

test.each([
  {name: 'the owner', headers: bearer('login', 'sanne.devries'), status: 200},
  {name: 'a guest with its token', headers: bearer('booking', 'OW2T9P'), status: 200},
  {name: 'another customer', headers: bearer('login', 'oliver.hughes'), status: 403},
  {name: 'a guest with another booking', headers: bearer('booking', 'RT7M4K'), status: 403},
  {name: 'nobody', headers: {}, status: 403},
])('the check-in of a booking is open to $name: $status', async ({headers, status}) => {
  const first = await abandon('/en-EU/check-in/OW2T9P', headers);
  const cookie = first.headers.get('set-cookie')?.split(';')[0] ?? '';
  expect((await ask(first.headers.get('location') ?? '', {cookie})).status).toBe(status);
});

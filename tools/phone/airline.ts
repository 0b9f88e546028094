import {createApp} from '../../sandbox/server';
import type {World} from '../../sandbox/world';
import type {Device} from './device';

/** The sandbox as a phone reaches it, without a network between them. */
export const connectTo = (world: World): Device['request'] => {
  const {fetch} = createApp(world);
  const cookies = new Map<string, string>();
  return async ({method, url, headers, body}) => {
    const cookie = [...cookies.values()].join('; ');
    const answer = await fetch(new Request(url, {method, headers: {...headers, cookie}, body}));
    for (const given of answer.headers.getSetCookie())
      cookies.set(given.split('=')[0] ?? '', given.split(';')[0] ?? '');
    return {
      status: answer.status,
      headers: Object.fromEntries(answer.headers),
      body: await answer.text(),
    };
  };
};

import {createApp} from '../../sandbox/server';
import type {World} from '../../sandbox/world';
import {describeModules} from './modules/descriptions';

export type System = 'android' | 'ios';
export type Asked = {method: string; url: string; headers?: Record<string, string>; body?: string};
export type Answered = {status: number; headers: Record<string, string>; body: string};

/** The sandbox plays all whom the app may ask. */
const AIRLINE = '127.0.0.1';

/** What a phone is and keeps when the app ends, with the sandbox on the other end of its network. */
export const createDevice = (system: System, world: World) => {
  const {fetch} = createApp(world);
  const cookies = new Map<string, string>();
  let open = 0;
  const ask = async ({method, url, headers, body}: Asked): Promise<Answered> => {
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
  const device = {
    system,
    descriptions: describeModules(system),
    /** As Firebase hands it out. */
    remoteConfig: world.remoteConfig,
    isConnected: true,
    /** The link that has started the app, if any. */
    openedBy: null as string | null,
    /** Until an answer is there, in milliseconds. One of the two phones always has a bad network. */
    latency: system === 'android' ? 3000 : 0,
    permissions: new Map<string, string>(),
    /** Of files and databases, by their names. */
    texts: new Map<string, string>(),
    /** Of the stores of keys and values, by their names. */
    stores: new Map<string, Map<string, unknown>>(),
    /** What the app has handed to the phone and to other apps. */
    handedOver: [] as string[],
    /** What must not have happened, each with the first screen on which it did. */
    faults: new Map<string, string>(),
    /** The numbers of the pages that a web view may open. */
    allowedLoads: new Set<number>(),
    request: async (asked: Asked) => {
      if (!device.isConnected) throw new Error('No network');
      const {hostname} = new URL(asked.url);
      if (hostname !== AIRLINE) device.faults.set(`A request to ${hostname}`, 'some screen');
      open += 1;
      return ask(asked).finally(() => {
        open -= 1;
      });
    },
    /** Whether a request has no answer yet. */
    isAsking: () => open > 0,
  };
  return device;
};

export type Device = ReturnType<typeof createDevice>;

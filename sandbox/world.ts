/**
 * The whole state of the airline, in memory. Every service answers from it, so what one of them changes
 * all others know. Dates are relative to the moment of seeding.
 */
export type World = {
  /** Added to the time of this machine, in milliseconds. */
  clockOffset: number;
  device: Device;
  /** Answers that a tester set for the next requests to a path. */
  nextAnswers: NextAnswer[];
  requests: ReceivedRequest[];
};

/** In a browser the phone is a setting, so that each of its branches can be walked. */
export type Device = {
  platform: 'ios' | 'android';
  isConnected: boolean;
  /** Language tags, the best first. */
  preferredLocales: string[];
  locationPermission: 'granted' | 'limited' | 'denied' | 'blocked' | 'unavailable';
  /** Without one the phone cannot tell where it is. */
  position?: {latitude: number; longitude: number};
};

export type NextAnswer = {
  /** Matches every address that contains it. */
  path: string;
  method?: string;
  /** Without a status the route itself answers, after the delay. */
  status?: number;
  json?: unknown;
  headers?: Record<string, string>;
  delay?: number;
  /** How many requests get it; without a count all do. */
  count?: number;
};

/** Never a token, a code or a key: only what kind of token came along. */
export type ReceivedRequest = {method: string; path: string; tokenKind?: string; status: number};

export const createWorld = (): World => ({
  clockOffset: 0,
  device: {
    platform: 'ios',
    isConnected: true,
    preferredLocales: ['en-US'],
    locationPermission: 'granted',
    position: {latitude: 52.31, longitude: 4.76},
  },
  nextAnswers: [],
  requests: [],
});

export const now = (world: World) => Date.now() + world.clockOffset;

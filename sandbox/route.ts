import type {World} from './world';

/** What a route is asked. The body is text: `form` and `json` read it. */
export type Ask = {
  url: URL;
  params: Readonly<Record<string, string>>;
  headers: Headers;
  body: string;
};

export type Reply = {
  status?: number;
  json?: unknown;
  html?: string | Promise<string>;
  body?: string | Uint8Array<ArrayBuffer>;
  headers?: Record<string, string>;
};

/** A route is a line of data with a pure function: it reads the question and the world, and replies. */
export type Route = [method: 'GET' | 'POST' | 'PUT' | 'PATCH' | 'DELETE', path: string, reply: Answer];
export type Answer = (ask: Ask, world: World) => Reply;

export const form = ({body}: Ask) => new URLSearchParams(body);
export const json = <Body>({body}: Ask): Partial<Body> => (body ? JSON.parse(body) : {});

export const redirect = (location: string): Reply => ({status: 302, headers: {location}});
export const notFound: Reply = {status: 404, json: {message: 'Not found'}};

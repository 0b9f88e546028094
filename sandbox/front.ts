import type {MiddlewareHandler} from 'hono';
import {settingsFor} from './settings';
import type {World} from './world';

/** Where the app comes from: its page and the files that the page asks for. */
export type Front = {
  page: () => string | Promise<string>;
  files: MiddlewareHandler;
};

/** Safe within a script of a page. */
export const asScript = (value: unknown) => JSON.stringify(value).replace(/</g, '\\u003c');

/** The page of the app with the settings of this server and the phone that it plays. */
export const withSettings = (page: string, origin: string, {device}: World) =>
  page.replace(
    '<head>',
    `<head><script>window.settings=${asScript(settingsFor(origin))};window.device=${asScript(device)}</script>`,
  );

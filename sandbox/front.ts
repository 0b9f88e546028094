import type {MiddlewareHandler} from 'hono';
import {settingsFor} from './settings';
import type {World} from './world';

/** Where the app comes from: its page and the files that the page asks for. */
export type Front = {
  page: () => string | Promise<string>;
  files: MiddlewareHandler;
};

const asScript = (value: unknown) => JSON.stringify(value).replace(/</g, '\\u003c');

const loadLater = (shared: string) =>
  `<script>{let load,first;Object.defineProperty(window,'__loadBundleAsync',{set:f=>{load=f},get:()=>load&&(path=>(first??=load(${asScript(shared)})).then(()=>load(path)))})}</script>`;

/**
 * What lazy parts of the app share is a script that the export puts into the page. The first screen never
 * needs it, so it loads before the first lazy part instead.
 */
export const deferShared = (page: string) =>
  page.replace(/<script src="([^"]*__common-[^"]*)" defer><\/script>/, (_, source) => loadLater(source));

/** The page of the app with the settings of this server and the phone that it plays. */
export const withSettings = (page: string, origin: string, {device}: World) =>
  page.replace(
    '<head>',
    `<head><script>window.settings=${asScript(settingsFor(origin))};window.device=${asScript(device)}</script>`,
  );

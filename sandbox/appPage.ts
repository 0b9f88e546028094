import {readFileSync} from 'node:fs';
import {join} from 'node:path';
import {settingsFor} from './settings';
import type {World} from './world';

const asScript = (value: unknown) => JSON.stringify(value).replace(/</g, '\\u003c');

/**
 * What lazy parts of the app share is a script that the export puts into the page. The first screen never
 * needs it, so it loads before the first lazy part instead.
 */
const loadLater = (shared: string) =>
  `<script>{let load,first;Object.defineProperty(window,'__loadBundleAsync',{set:f=>{load=f},get:()=>load&&(path=>(first??=load(${asScript(shared)})).then(()=>load(path)))})}</script>`;

export const deferShared = (page: string) =>
  page.replace(/<script src="([^"]*__common-[^"]*)" defer><\/script>/, (_, source) => loadLater(source));

export const readPage = (folder: string) => deferShared(readFileSync(join(folder, 'index.html'), 'utf8'));

/** The page of the app with the settings of this server and the phone that it plays. */
export const appPage = (page: string, origin: string, world: World) =>
  page.replace(
    '<head>',
    `<head><script>window.settings=${asScript(settingsFor(origin))};window.device=${asScript(world.device)}</script>`,
  );

import type {Settings} from './settings.types';

/** The server that serves the page writes them into it. */
export const settings: Settings = (globalThis as {settings?: Settings}).settings ?? {};

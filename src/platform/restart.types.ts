/**
 * Starts the whole app anew, as if it had been closed and opened again, by a link to the site's page at `path` if any.
 * A phone knows by itself of the newest link.
 */
export type RestartApp = (path?: string) => void;

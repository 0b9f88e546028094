/**
 * Starts the whole app anew, as if it had been closed and opened again, by a link to the site's page at `path` if any.
 * A phone still knows of the link that opened the app.
 */
export type RestartApp = (path?: string) => void;

/**
 * Makes a PDF of an HTML text, which takes a while, and asks the user where to put it if they still wait for it. Fails
 * when either isn't possible.
 */
export type SharePdf = (html: string, name: string, isAwaited: () => boolean) => Promise<void>;

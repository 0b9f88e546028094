/** Makes a PDF of an HTML text, and asks the user where to put it. Fails when either isn't possible. */
export type SharePdf = (html: string, name: string) => Promise<void>;

/** What the build, or in a browser the page, gives the app to run with: a text for each name. */
export type Settings = Readonly<Record<string, string | undefined>>;

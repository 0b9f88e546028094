/** How the phone's web view introduces itself to sites. */
export type GetUserAgent = () => Promise<string>;

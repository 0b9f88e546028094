/** A phone's web view leaves out the name of a browser, or adds that it is a web view. */
const isBrowser = (agent: string) => /(Safari|Firefox)\//.test(agent) && !/; wv\)/.test(agent);

/**
 * An address of the airline's site opens the app when a browser asks for it, as a universal link does on a
 * phone. The site's own pages are for those who show them inside the app: frames and web views.
 */
export const asksForSite = ({headers}: Request) =>
  headers.get('sec-fetch-dest') === 'iframe' || !isBrowser(headers.get('user-agent') ?? '');

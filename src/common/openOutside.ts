import {links} from '../platform/links';
import {getOperatingSystem} from '../platform/operatingSystem';

const INTENT = 'intent://';
const FALLBACK = 'S.browser_fallback_url=';
const SCHEME = 'scheme=';

const decode = (text: string) => {
  try {
    return decodeURIComponent(text);
  } catch {
    return undefined;
  }
};

/** What an Android intent leads to, as an address that can be opened. A web page it names comes first. */
export const getAndroidIntentUrl = (url: string) => {
  const read = (name: string) =>
    url
      .split(';')
      .find(piece => piece.startsWith(name) && piece.length > name.length)
      ?.slice(name.length);
  const fallback = decode(read(FALLBACK) ?? '');
  if (fallback) return fallback;
  const scheme = read(SCHEME);
  return scheme ? `${scheme}://${url.replace(INTENT, '').split('#Intent;')[0]}` : url;
};

/** Hands an address to whatever handles it on this phone; fails when nothing does. */
export const openOutside = (url: string) =>
  links.open(getOperatingSystem() === 'android' && url.startsWith(INTENT) ? getAndroidIntentUrl(url) : url);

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

/** Whether an address is a program or a page in itself: it would run with the rights of whatever loads it. */
export const isScript = (url: string) => {
  try {
    return ['javascript:', 'data:'].includes(new URL(url).protocol);
  } catch {
    return false;
  }
};

/** Hands an address to whatever handles it on this phone; fails when nothing does, or nothing may. */
export const openOutside = async (url: string) => {
  const isIntent = getOperatingSystem() === 'android' && url.startsWith(INTENT);
  const address = isIntent ? getAndroidIntentUrl(url) : url;
  if (isScript(address)) throw new Error('This address opens nothing');
  await links.open(address);
};

import {settings} from '../platform/settings';

/** The public web site: scheme and host, no trailing slash. */
export const KORBELUND_URL = settings.KORBELUND_URL ?? '';

/** Of an address from outside nothing else may be opened. */
export const isWebAddress = (address: string) => /^https?:\/\//i.test(address);

/** The value as it stands in the address, not decoded; it ends at the next "&", ",", "?" or "=". */
export const getSearchParamFromURL = (url: string, name: string): string | undefined => {
  const pieces = url.split(/([&,?=])/);
  const position = pieces.indexOf(name);
  return position < 0 ? undefined : pieces[position + 2];
};

export const generatePostDataString = (record: Record<string, unknown>) =>
  Object.entries(record)
    .map(([key, value]) => `${encodeURIComponent(key)}=${encodeURIComponent(String(value))}`)
    .join('&');

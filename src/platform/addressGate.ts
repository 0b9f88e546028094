import type {WebViewProps} from './webView.types';

/** Addresses of apps. A web view answers them with an error page. */
export const belongsToApp = /^(?!https?:)[\w.+-]+:\/\//i;

/** Addresses that a browser hands to the app for mail or calls. */
export const isContact = /^(mailto|tel|sms):/i;

/** Web views write an address out in full, with the path that it leaves out. */
const inFull = (url: string) => {
  try {
    return new URL(url).href;
  } catch {
    return url;
  }
};

export const isSameAddress = (one: string, other: string) => inFull(one) === inFull(other);

/**
 * Stands between a web view and its owner. Web views ask about one load up to three times and report it as
 * often; the owner is asked once and hears of it once.
 */
export const createAddressGate = (owner: () => Pick<WebViewProps, 'mayLoad' | 'onAddress'>) => {
  let passed = '';
  let told = '';
  const tell = (url: string) => {
    if (url === told) return;
    told = url;
    owner().onAddress(url);
  };
  return {
    /** Whether the view goes on to load the address. */
    passes: (url: string) => {
      if (inFull(url) === passed) return true;
      if (!owner().mayLoad(url)) return false;
      if (belongsToApp.test(url)) {
        tell(url);
        return false;
      }
      passed = inFull(url);
      return true;
    },
    /** The view is there. Of a page that failed or keeps its address to itself, the last one that passed counts. */
    arrived: (url = passed) => tell(url),
  };
};

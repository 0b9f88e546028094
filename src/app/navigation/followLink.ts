import type {NavigationContainerRef} from '@react-navigation/native';
import {getSearchParamFromURL, KORBELUND_URL} from '../../common/general';
import {MAIN_PATHS, MANAGE_BOOKING_PATHS, SUBROUTED_MAIN_PATHS} from '../../common/routeNames';
import {goTo} from '../../core/navigation/goTo';
import type {RootParamList} from '../../core/navigation/RootParamList';
import {initParamsOf} from './linking';

const PAYMENT_RETURN_URL = 'payment-result';
const REDIRECT_RESULT = 'redirectResult';
const BOOKING = 'booking';
const PAYMENT_URL = 'paymentUrl';

/** The address when it is the airline's own: anybody can send a link into the app. */
const ownAddress = (encoded: string) => {
  try {
    const [{protocol, hostname, href}, site] = [new URL(decodeURIComponent(encoded)), new URL(KORBELUND_URL)];
    const isOwn = hostname === site.hostname || hostname.endsWith(`.${site.hostname.replace(/^www\./, '')}`);
    // As it was read here: a web view may read a strange one in another way.
    return isOwn && protocol === site.protocol ? href : undefined;
  } catch {
    return undefined;
  }
};

/** Follows a link that arrived while the app runs: of the web site, or back from a payment. */
export const followLink = (navigation: NavigationContainerRef<RootParamList>, url: string) => {
  if (/^https?:/i.test(url)) {
    if (url.startsWith(`${KORBELUND_URL}/`))
      navigation.navigate(MAIN_PATHS.INIT, initParamsOf(url.slice(KORBELUND_URL.length)));
    return;
  }
  if (url.includes(PAYMENT_RETURN_URL)) {
    const redirectResult = getSearchParamFromURL(url, REDIRECT_RESULT);
    if (redirectResult)
      goTo(navigation, SUBROUTED_MAIN_PATHS.MANAGE_BOOKING, {
        screen: MANAGE_BOOKING_PATHS.PAYMENT_STATUS,
        params: {redirectResult},
      });
  } else if (url.includes(BOOKING)) {
    const address = ownAddress(getSearchParamFromURL(url, PAYMENT_URL) ?? '');
    if (address) goTo(navigation, MAIN_PATHS.WEB_VIEW, {url: address});
  }
};

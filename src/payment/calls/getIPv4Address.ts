import {EMPTY_STRING} from '../../common/general';
import {settings} from '../../platform/settings';

/** In milliseconds. The traveller waits, and the payment goes through without the address too. */
const LONGEST_WAIT = 5000;

/** The address by which the phone is known to the internet; empty when nobody tells. */
export const getIPv4Address = async (): Promise<string> => {
  const limit = new AbortController();
  const timer = setTimeout(() => limit.abort(), LONGEST_WAIT);
  try {
    const answer = await fetch(`${settings.IP_LOOKUP_URL}?format=json`, {signal: limit.signal});
    const {ip} = await answer.json();
    return ip ? String(ip) : EMPTY_STRING;
  } catch {
    return EMPTY_STRING;
  } finally {
    clearTimeout(timer);
  }
};

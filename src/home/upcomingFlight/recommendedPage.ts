import {EnvironmentKey, getEnvironmentValue} from '../../common/environment';

type Places = {languageTag?: string; bookingNumber?: string};

/**
 * The page of the site on which an extra is sold. What the editors wrote may lead to another site, and the token
 * of the traveller is not for that one.
 */
export const getRecommendedPage = (link: string, {languageTag, bookingNumber}: Places) => {
  const site = getEnvironmentValue(EnvironmentKey.WEB_BASE_URL) ?? '';
  const fill = (text: string, place: string, value?: string) =>
    value ? text.replace(place, () => encodeURIComponent(value)) : text;
  const path = fill(fill(link, '{{locale}}', languageTag), '{{recordLocator}}', bookingNumber);
  const url = site + path;
  try {
    return {url, isOwn: new URL(url).origin === new URL(site).origin};
  } catch {
    return undefined;
  }
};

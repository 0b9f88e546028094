import {type LocaleData, pointOfSaleList} from '../common/localeTags';
import type {Position} from '../platform/position.types';

export const CARRIERS = 'KB, KF';

const inLanguage = (languageTag?: string) => (languageTag ? `&locale=${languageTag.toLowerCase()}` : '');

/** Only the questions that apply have an address. */
export const handleAirportsURL = (
  baseUrl: string,
  carriers: string,
  {languageTag, countryCode}: Partial<LocaleData>,
  position?: Position,
) => {
  const defaultUrl = `${baseUrl}/route-search/v1/airports?providers=${carriers}${inLanguage(languageTag)}`;
  const {latitude, longitude} = position ?? {};
  return {
    posUrl:
      countryCode && pointOfSaleList.includes(countryCode)
        ? `${defaultUrl}&pointOfSale=${countryCode}`
        : undefined,
    // A zero is what a phone without a fix tells.
    locationUrl:
      latitude && longitude ? `${defaultUrl}&latitude=${latitude}&longitude=${longitude}` : undefined,
    defaultUrl,
  };
};

export const getRoutesURL = (
  baseUrl: string,
  carriers: string,
  {languageTag}: Partial<LocaleData>,
  departureCode: string,
) =>
  `${baseUrl}/route-search/v1/routes?departureAirport=${departureCode}&providers=${carriers}&include=providers${inLanguage(languageTag)}`;

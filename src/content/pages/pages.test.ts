import type {ThunkAction, UnknownAction} from '@reduxjs/toolkit';
import {extras} from '../../../sandbox/cms/content/recommendations';
import {playSandbox} from '../../../tools/jest/playSandbox';
import {COMPONENT_ID} from '../../common/componentIds';
import {getLocaleOfTag} from '../../common/localeTags';
import {setLocale} from '../../core/store/localizationSlice';
import type {RootState, StoreRepositories} from '../../core/store/RootState';
import {KontentAICache} from '../access/KontentAICache';
import {getAirportsFromKontentAI} from './airports';
import {getMaintenanceData, getUpdateAppVersionData} from './appStatus';
import {getBoardingPassData} from './boardingPass';
import {getBookingConfirmationData} from './bookingConfirmation';
import {getBookingDetailsData} from './bookingDetail';
import {getBookingOverviewData} from './bookingOverview';
import {getBottomNavigationBarData} from './bottomNavigationBar';
import {getCheckInData} from './checkIn';
import {getCookieBannerData} from './cookieBanner';
import {getDisruptionBannersAccessibilityLabelsData, getGeneralLabelsData} from './generalLabels';
import {getGoShowData} from './goShow';
import {getHomepageData} from './homepage';
import type {KontentAIState} from './kontentAISlice';
import {getLanguagesAndRegionsPageData, getSupportedLanguagesAndRegions} from './languagesAndRegions';
import {getBookingLoungeAccessData} from './loungeAccess';
import {getMainAuthPageData} from './mainAuthPage';
import {getMorePageData} from './morePage';
import {getOnboardingPageData} from './onboardingPage';
import {getPaymentData} from './payment';
import {getProfilePageData} from './profilePage';
import {
  getAncillaryRecommendationData,
  getFlightRecommenderData,
  getRecentSearchesData,
} from './recommendations';
import {getSearchFlightData} from './searchFlight';
import {getTokenErrorsData} from './tokenErrors';
import {getUpcomingFlightData} from './upcomingFlight';

type Page = {
  key: keyof KontentAIState;
  load: () => ThunkAction<Promise<unknown>, RootState, StoreRepositories, UnknownAction>;
  /** Texts with places that the screens fill. */
  templates?: string[];
};

const CHECK_IN_TEMPLATES = ['checkInOpenInDays', 'passengersCheckedIn', 'checkInOpenAtTime'].map(
  name => `badge.${name}`,
);

const PAGES: Page[] = [
  {key: 'airports', load: getAirportsFromKontentAI},
  {
    key: 'homepage',
    load: getHomepageData,
    templates: ['welcomeText', ...[0, 1, 2, 3].map(index => `banners.${index}.priceText`)],
  },
  {key: 'mainAuthPage', load: getMainAuthPageData},
  {key: 'bottomNavigationBar', load: getBottomNavigationBarData},
  {key: 'profilePage', load: getProfilePageData},
  {key: 'languagesAndRegionsPage', load: getLanguagesAndRegionsPageData},
  {
    key: 'searchFlight',
    load: getSearchFlightData,
    templates: ['multipleAdultsLabel', 'multipleChildrenLabel', 'multipleInfantLabel'].map(
      name => `passengerPickerData.${name}`,
    ),
  },
  {key: 'supportedLanguagesAndRegions', load: getSupportedLanguagesAndRegions},
  {key: 'cookieBanner', load: getCookieBannerData},
  {key: 'onboardingPage', load: getOnboardingPageData, templates: ['stepCounterAnnouncement']},
  {key: 'bookingConfirmation', load: getBookingConfirmationData},
  {key: 'morePage', load: getMorePageData},
  {key: 'updateAppVersion', load: getUpdateAppVersionData},
  {key: 'maintenance', load: getMaintenanceData},
  {key: 'flightRecommender', load: getFlightRecommenderData},
  {key: 'recentSearches', load: getRecentSearchesData},
  {
    key: 'upcomingFlight',
    load: getUpcomingFlightData,
    templates: ['accessibility.flightDetailsLabel', 'accessibility.buttonHint'],
  },
  {
    key: 'ancillaryRecommendation',
    load: () => getAncillaryRecommendationData(extras.map(({codename = ''}) => ({contentItemId: codename}))),
    templates: extras.map((_, index) => `${index}.link`),
  },
  {key: 'generalLabels', load: getGeneralLabelsData, templates: ['accessibility.stepper']},
  {key: 'disruptionBannersAccessibilityLabels', load: getDisruptionBannersAccessibilityLabelsData},
  {
    key: 'bookingLoungeAccess',
    load: getBookingLoungeAccessData,
    templates: ['notAvailable', 'saleLabels.includedWithFare'],
  },
  {
    key: 'goShow',
    load: getGoShowData,
    templates: [
      'flightToBeChanged.departureToDestination',
      'freeFlightist.departureToDestination',
      'accessibility.currentFlightCard',
      'accessibility.selectableFlightsTitle',
      'accessibility.selectableFlightCard',
    ],
  },
  {
    key: 'bookingOverview',
    load: getBookingOverviewData,
    templates: ['dateNotations.outboundWithValue', 'dateNotations.inboundWithValue'],
  },
  {
    key: 'bookingDetail',
    load: getBookingDetailsData,
    templates: [
      'mainSection.checkInOpenInDays',
      'mainSection.numberOfPassengersCheckedIn',
      'mainSection.departureToDestinationLabel',
      'seatSection.seatSelected',
      'seatSection.addSeatPage.header.departureToDestinationLabel',
      'seatSection.addSeatPage.seatSelector.title',
      'seatSection.addSeatPage.totalPriceArea.singleSeatSelected',
      'seatSection.addSeatPage.totalPriceArea.multipleSeatSelected',
      'cabinLuggageSection.addCabinLuggagePage.includedAndExtraOptions.extraPricePerPassenger',
      'cabinLuggageSection.addCabinLuggagePage.passengersAndPrice.multipleSpotsAvailable',
      ...CHECK_IN_TEMPLATES.map(name => `checkInDto.${name}`),
      'seatSSRInfoAreaKontent.productSelectedText',
    ],
  },
  {key: 'checkIn', load: getCheckInData, templates: CHECK_IN_TEMPLATES},
  {key: 'boardingPass', load: getBoardingPassData},
  {
    key: 'payment',
    load: getPaymentData,
    templates: [
      'creditCard.cardNumber.information',
      'outstandingPayment.message',
      'condition.text',
      'paymentAccessibility.availableMethodsCount',
      'paymentAccessibility.outstandingPaymentCount',
      'paymentAccessibility.totalMethodsCount',
    ],
  },
  {key: 'tokenErrors', load: getTokenErrorsData},
];

/** Their texts are read where the routes are put together. */
const UNREAD = ['routeDetails'];

test('no page is forgotten here', () => {
  const keys = Object.keys(playSandbox().store.getState().kontentAI);
  expect(keys.filter(key => !PAGES.some(page => page.key === key))).toEqual(UNREAD);
});

/** What a page may leave out, or takes from a record that has more than it shows. */
const MAY_BE_EMPTY = [
  // Not every dialog has two buttons and a picture, nor every button more than its words.
  /(ButtonIcon|image|secondaryButtonText|secondButtonLabel)$/,
  /([bB]utton|Link)\.(externalUrl|explanation|iconName|iconColor)$/,
  // An entry opens an address or a screen.
  /(url|path)$/,
  /loginInStateBanner\.(title|desc)$/,
  // Their one button is the second.
  /(seatError|failedToLoadError)StateBanner\.firstButtonLabel$/,
  /missingBookingStateBanner\.(title|firstButtonLabel)$/,
  /AlertKontentAITypes\.(title|hyperlinkText|hyperLinkUrl)$/,
  /(inputField|creditCard)\.\w+\.(tooltip|information)$/,
  // They are chosen, not typed.
  /(departureDate|month|year)\.invalid$/,
  // Goes by itself.
  /dialogs\.progress\.(icon|primaryButtonText)$/,
  /outstandingPaymentSSRInfoAreaKontent\.product/,
];
const mayBeEmpty = (path: string) => MAY_BE_EMPTY.some(pattern => pattern.test(path));

const getTexts = (value: unknown, path: string[] = []): {path: string; text: string}[] => {
  if (typeof value === 'string') return [{path: path.join('.'), text: value}];
  return Object.entries(value ?? {}).flatMap(([name, inner]) => getTexts(inner, [...path, name]));
};

describe.each(['nl-NL', 'en-EU', 'fr-FR'])('in %s', tag => {
  test.each(PAGES)('$key has all its texts', async ({key, load, templates = []}) => {
    KontentAICache.getInstance().clear();
    const {store} = playSandbox();
    store.dispatch(setLocale(getLocaleOfTag(tag)));
    await store.dispatch(load());
    const {data, error} = store.getState().kontentAI[key];
    expect(error).toBeUndefined();
    const texts = getTexts(data);
    expect(texts.filter(({path, text}) => !text && !mayBeEmpty(path))).toEqual([]);
    expect(texts.filter(({text}) => /[{}]/.test(text)).map(({path}) => path)).toEqual(templates);
  });
});

test('every entry of the More tab leads somewhere', async () => {
  const {store} = playSandbox();
  await store.dispatch(getMorePageData());
  const entries = store.getState().kontentAI.morePage.data.sections.flatMap(({items}) => items);
  // Without an address, and without a line in the table of screens, an entry opens the form for feedback.
  const astray = entries.filter(({url, path}) => !url && !path).map(({componentId}) => componentId);
  expect(astray).toEqual([COMPONENT_ID.more.GIVE_FEEDBACK]);
});

test.each(PAGES)('$key stays as it was while the CMS is down', async ({key, load}) => {
  KontentAICache.getInstance().clear();
  const {store, world} = playSandbox();
  await store.dispatch(load());
  const {data} = store.getState().kontentAI[key];
  KontentAICache.getInstance().clear();
  world.nextAnswers.push({path: '/cms/', status: 503});
  await store.dispatch(load());
  const {data: dataAfter, error, isLoading} = store.getState().kontentAI[key];
  expect(dataAfter).toBe(data);
  expect({error, isLoading}).toEqual({error: expect.any(String), isLoading: false});
});

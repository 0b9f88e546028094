import {extras} from '../../../sandbox/cms/content/recommendations';
import {playSandbox} from '../../../tools/jest/playSandbox';
import {COMPONENT_ID} from '../../common/componentIds';
import {getLocaleOfTag} from '../../common/localeTags';
import {setLocale} from '../../core/store/localizationSlice';
import {KontentAICache} from '../access/KontentAICache';
import {CONTENT, CONTENT_KEYS, type ContentKey} from './content';
import type {ContentOperation} from './contentOperation';
import {getMorePageData} from './morePage';

const CHECK_IN_TEMPLATES = ['checkInOpenInDays', 'passengersCheckedIn', 'checkInOpenAtTime'].map(
  name => `badge.${name}`,
);

/** Texts with places that the screens fill. */
const TEMPLATES: Partial<Record<ContentKey, string[]>> = {
  homepage: ['welcomeText', ...[0, 1, 2, 3].map(index => `banners.${index}.priceText`)],
  searchFlight: ['multipleAdultsLabel', 'multipleChildrenLabel', 'multipleInfantLabel'].map(
    name => `passengerPickerData.${name}`,
  ),
  onboardingPage: ['stepCounterAnnouncement'],
  upcomingFlight: ['accessibility.flightDetailsLabel', 'accessibility.buttonHint'],
  ancillaryRecommendation: extras.map((_, index) => `${index}.link`),
  generalLabels: ['accessibility.stepper'],
  bookingLoungeAccess: ['notAvailable', 'saleLabels.includedWithFare'],
  goShow: [
    'flightToBeChanged.departureToDestination',
    'freeFlightist.departureToDestination',
    'accessibility.currentFlightCard',
    'accessibility.selectableFlightsTitle',
    'accessibility.selectableFlightCard',
  ],
  bookingOverview: ['dateNotations.outboundWithValue', 'dateNotations.inboundWithValue'],
  bookingDetail: [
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
  checkIn: CHECK_IN_TEMPLATES,
  payment: [
    'creditCard.cardNumber.information',
    'outstandingPayment.message',
    'condition.text',
    'paymentAccessibility.availableMethodsCount',
    'paymentAccessibility.outstandingPaymentCount',
    'paymentAccessibility.totalMethodsCount',
  ],
};

const offers = extras.map(({codename = ''}) => ({contentItemId: codename}));

const PAGES = CONTENT_KEYS.flatMap(key => {
  const [load] = CONTENT[key].operations as ContentOperation<unknown, unknown>[];
  return load ? [{key, load: () => load(key === 'ancillaryRecommendation' ? offers : undefined)}] : [];
});

test('every page says how its texts are loaded, but the routes, which are put together', () => {
  const loaded = PAGES.map(({key}) => key);
  expect(CONTENT_KEYS.filter(key => !loaded.includes(key))).toEqual(['routeDetails']);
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
  // A short title and a link leave room for what stands below them.
  /generalNewsItems\.\d\.text$/,
];
const mayBeEmpty = (path: string) => MAY_BE_EMPTY.some(pattern => pattern.test(path));

const getTexts = (value: unknown, path: string[] = []): {path: string; text: string}[] => {
  if (typeof value === 'string') return [{path: path.join('.'), text: value}];
  return Object.entries(value ?? {}).flatMap(([name, inner]) => getTexts(inner, [...path, name]));
};

describe.each(['nl-NL', 'en-EU', 'fr-FR'])('in %s', tag => {
  test.each(PAGES)('$key has all its texts', async ({key, load}) => {
    const {store} = playSandbox();
    store.dispatch(setLocale(getLocaleOfTag(tag)));
    await store.dispatch(load());
    const {data, error} = store.getState().kontentAI[key];
    expect(error).toBeUndefined();
    const texts = getTexts(data);
    expect(texts.filter(({path, text}) => !text && !mayBeEmpty(path))).toEqual([]);
    expect(texts.filter(({text}) => /[{}]/.test(text)).map(({path}) => path)).toEqual(TEMPLATES[key] ?? []);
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

import {waitFor} from '@testing-library/react';
import type {AnalyticsEventName, AnalyticsEvents} from '../analytics/analyticsEvents.types';

jest.mock('../platform/whenIdle', () => ({whenIdle: () => Promise.resolve()}));

type Consent = 'preferences' | 'statistics' | 'marketing';
const CONSENTS: Consent[] = ['preferences', 'statistics', 'marketing'];

/** A process of its own: what was held and whether it was replayed lasts as long as the app. */
const startApp = async ({isStarted = true} = {}) => {
  jest.resetModules();
  const {playSandbox} = await import('../../tools/jest/playSandbox');
  const {enrollDevice, patchDeviceInformation} = await import('../account/deviceInformationSlice');
  const {manageFirebaseConsent} = await import('../analytics/consents');
  const {reportLater} = await import('../analytics/reportLater');
  const {analyticsEvents, reportEventsTo} = await import('../analytics/useAnalyticsEvents');
  const {tellFirstScreen} = await import('../platform/firstScreen');
  const {world, store} = playSandbox();
  reportEventsTo(reportLater);
  await store.dispatch(enrollDevice());
  if (isStarted) tellFirstScreen();
  const {collected} = world;
  return {
    world,
    collected,
    report: analyticsEvents,
    showFirstScreen: tellFirstScreen,
    /** As the traveller decides, and the app hears it. */
    allow: async (...allowed: Consent[]) => {
      const krConsents = CONSENTS.map(name => ({name, value: allowed.includes(name)}));
      await store.dispatch(patchDeviceInformation({krConsents}));
      await manageFirebaseConsent(store.getState().deviceInformation.consent.data.krContents);
    },
    /** By what tells the events apart: the text of a button, otherwise the screen. */
    expectCollected: (expected: {snowplow: string[]; firebase: string[]}) =>
      waitFor(() => {
        const name = ({data}: (typeof collected.snowplow)[number]) => data.component_text ?? data.screen_name;
        expect({
          snowplow: collected.snowplow.map(name),
          firebase: collected.firebase.map(name),
        }).toEqual(expected);
      }),
  };
};

// The first one reads the whole app, which takes a while.
beforeAll(() => startApp(), 60_000);

test('what happened before the traveller decided waits, and then goes out once: first the screens', async () => {
  const {report, allow, expectCollected} = await startApp();
  report.screenViewEvent('init');
  report.selectButtonEvent('One');
  report.screenViewEvent('home');
  await new Promise(resolve => setTimeout(resolve, 50));
  await expectCollected({snowplow: [], firebase: []});
  await allow('statistics');
  const replayed = ['splash-screen', 'homepage', 'one'];
  await expectCollected({snowplow: replayed, firebase: replayed});
  await allow('statistics');
  report.selectButtonEvent('Two');
  await expectCollected({snowplow: [...replayed, 'two'], firebase: [...replayed, 'two']});
});

test('nothing is lost that happened before anybody could deliver it', async () => {
  const {report, allow, expectCollected, showFirstScreen} = await startApp({isStarted: false});
  report.screenViewEvent('init');
  report.selectButtonEvent('One');
  await allow('statistics');
  report.selectButtonEvent('Two');
  showFirstScreen();
  const expected = ['two', 'splash-screen', 'one'];
  await expectCollected({snowplow: expected, firebase: expected});
});

test('who refuses statistics is told of to Firebase alone, until they allow them after all', async () => {
  const {report, allow, expectCollected, collected} = await startApp();
  report.selectButtonEvent('Before');
  await allow('preferences');
  report.selectButtonEvent('Refused');
  await expectCollected({snowplow: [], firebase: ['refused']});
  expect(collected.firebase[0]?.context).toMatchObject({
    consent: {analytics_storage: true, ad_storage: false},
  });
  await allow('statistics', 'marketing');
  await expectCollected({snowplow: ['before'], firebase: ['refused', 'before']});
  await allow('marketing');
  report.selectButtonEvent('Withdrawn');
  await expectCollected({snowplow: ['before'], firebase: ['refused', 'before', 'withdrawn']});
  await allow();
  report.selectButtonEvent('Nobody hears this');
  await allow('statistics');
  report.selectButtonEvent('Last');
  await expectCollected({
    snowplow: ['before', 'last'],
    firebase: ['refused', 'before', 'withdrawn', 'last'],
  });
});

test('what happens while a later decision is under way is never told', async () => {
  const {report, allow, expectCollected, world} = await startApp();
  await allow('statistics');
  report.selectButtonEvent('One');
  await expectCollected({snowplow: ['one'], firebase: ['one']});
  world.nextAnswers.push({path: '/devices/', method: 'PATCH', delay: 50, count: 1});
  const decision = allow('statistics', 'marketing');
  report.selectButtonEvent('Two');
  await decision;
  report.selectButtonEvent('Three');
  await expectCollected({snowplow: ['one', 'three'], firebase: ['one', 'three']});
});

const passengers = {adultCount: 2, childCount: 1, infantCount: 1};
const session = {
  bookingReference: 'RT7M4K',
  outboundFlight: {departureAirportCode: 'AMS', arrivalAirportCode: 'BCN'},
  financialSummary: {balanceDue: 12.5, total: 400},
};
const luggage = {outboundFlight: {passengers: [{products: [{code: '5B15', isSelected: true}]}]}};

const EVERYTHING: {[Name in AnalyticsEventName]: Parameters<AnalyticsEvents[Name]>} = {
  acceptNoCookiesEvent: ['Refuse'],
  acceptAllCookiesEvent: ['Accept'],
  saveCookiesEvent: ['Save'],
  screenViewEvent: ['home'],
  carouselImpressionEvent: ['Sun'],
  newsLetterEvent: [true],
  selectButtonEvent: ['Book', undefined, undefined, 'try Again'],
  selectLinkEvent: ['More', 'https://a.example', ''],
  selectCheckboxEvent: [true],
  selectSwitchEvent: ['Dark'],
  selectMainNavigationEvent: ['home', 'home'],
  selectTooltipEvent: [],
  selectDropdownEvent: ['Faro'],
  selectDepartureDateEvent: [passengers, '€40', '2030-05-01'],
  selectReturnDateEvent: [passengers, '€40', '2030-05-08'],
  confirmDateSelectionEvent: [passengers, '€40', '2030-05-01'],
  languageSelectorEvent: ['nl-NL'],
  flightStatusSearchEvent: ['KB5001', 'AMS', 'FAO', '2030-05-01'],
  viewNotificationEvent: [{title: 'Gate'}],
  openNotificationEvent: [{title: 'Gate'}],
  pushNotificationEvent: [{action: 'opened', interactionId: '1'}],
  onScreenErrorEvent: [{error_name: 'load', error_text: 'It failed', error_type: 'technical'}],
  accountActivityEvent: [false],
  identityServiceBannerEvent: [{}],
  checkInEvent: ['FAO', 'AMS', '01-05-2030', 'KB', '5001', '06:45'],
  bookingFlightSearchEvent: [
    passengers,
    {queryDate: '1', arrivalStation: 'FAO', departureStation: 'AMS'},
    false,
    false,
    {booking_type: 'One-Way'},
    '01 May 2030',
    '',
  ],
  boardingPassEvent: [{}, {}, passengers, [], 'return', 100, 'share'],
  addSeatEvent: [],
  addCabinLuggageEvent: [],
  addHoldLuggageEvent: [],
  addNewTripEvent: [{nr_adults: 1, nr_children: 0, nr_babies: 0}, '2030-05-01', '2030-05-08'],
  recommenderBlockEvent: ['viewed', 40, 'FAO', 'AMS', '01-05-2030'],
  trackRevenue: [session, 'HoldLuggage', luggage],
  goShowResultScreenViewEvent: [session, 1],
  goShowResultPurchaseEvent: [session, 1],
  ancillaryRecommenderEvent: ['selected', '5B15'],
};

test('both collectors understand every event that a screen can report', async () => {
  const {report, allow, collected} = await startApp();
  // Too early, and the only one that nobody holds.
  report.goShowResultPurchaseEvent(session, 0);
  await allow('statistics', 'marketing');
  for (const [name, args] of Object.entries(EVERYTHING))
    (report[name as AnalyticsEventName] as (...args: unknown[]) => void)(...args);
  const count = Object.keys(EVERYTHING).length;
  await waitFor(() => expect(collected.firebase).toHaveLength(count));
  await waitFor(() => expect(collected.snowplow).toHaveLength(count - 1));
  const refused = [...collected.snowplow, ...collected.firebase].filter(({fault}) => fault);
  expect(refused.map(({event, fault}) => `${event}: ${fault}`)).toEqual([]);
});

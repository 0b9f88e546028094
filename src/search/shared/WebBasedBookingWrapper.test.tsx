/*
 * Plays the web booking from a started search to the page after a booking, in a sandbox app with a
 * real store and navigation. openSearch draws the search tab, and its search function starts the
 * flow and waits for the web view. The tests then take the part of the web page: they call
 * onUrlChange from the screen's params with an address and look at which screens are open.
 * Reported events are collected in one array that is emptied before each test.
 */
import {act, render, waitFor} from '@testing-library/react';
import {drawScreens} from '../../../tools/jest/drawScreens';
import {playSandbox} from '../../../tools/jest/playSandbox';
import {reportEventsTo} from '../../analytics/useAnalyticsEvents';
import {getLocaleOfTag} from '../../common/localeTags';
import type {WebViewParams} from '../../core/navigation/RootParamList';
import {loadTokensForPrivateData} from '../../core/store/authSlice';
import {setTripWillBeStored} from '../../core/store/featureActions';
import {setLocale} from '../../core/store/localizationSlice';
import {useBooking, type WebBasedBookingParams} from '../useBooking';
import {useWebBasedBookingContext, WebBasedBookingWrapper} from './WebBasedBookingWrapper';

const roundTrip: WebBasedBookingParams = {
  departurePortCode: 'AMS',
  arrivalPortCode: 'FAO',
  departureDate: '2027-03-07',
  returnDate: '2027-03-14',
  isRoundTrip: true,
  passengerCounts: {adultCount: 2, childCount: 1, infantCount: 0},
};
const oneWay = {...roundTrip, returnDate: '', isRoundTrip: false};
/**
 * What roundTrip becomes in the address: 2027-03-07 is split into od=07, om=03 and oy=2027, and
 * the return date likewise into id, im and iy. It starts with & because source=app comes before
 * it.
 */
const query = '&ds=AMS&as=FAO&r=true&od=07&om=03&oy=2027&id=14&im=03&iy=2027&ap=2&cp=1&ip=0';

type SuccessParams = Record<'header' | 'title' | 'details' | 'imageUrl', string> &
  Record<'primaryButtonConfig' | 'secondaryButtonConfig', {label: string; onPress: () => void}>;

/**
 * Set whenever Search renders, so it can be called only after openSearch has drawn the tab.
 */
let startSearch: (params: WebBasedBookingParams) => void;
const Search = () => {
  startSearch = useWebBasedBookingContext().startWebBasedBookingFlow;
  return null;
};
const SearchTab = () => (
  <WebBasedBookingWrapper>
    <Search />
  </WebBasedBookingWrapper>
);

/** The search tab in an app whose other screens are empty. */
const openSearch = async (languageTag: string, personId?: string) => {
  const {store, signIn, world} = playSandbox();
  // The language and the log-in are settled before the screens are drawn, so the first render
  // already has them.
  store.dispatch(setLocale(getLocaleOfTag(languageTag)));
  if (personId) await signIn(personId);
  const {navigation, getScreen} = drawScreens(store, {'booking-entry': SearchTab});
  return {
    store,
    world,
    navigation,
    getScreen,
    // The root stack from the bottom up, so the last name is the screen on top.
    getScreens: () => navigation.getRootState()?.routes.map(({name}) => name),
    // The cast checks nothing: it holds only while the success page is on top.
    getSuccessParams: () => navigation.getCurrentRoute()?.params as SuccessParams,
    search: async (params: WebBasedBookingParams): Promise<WebViewParams> => {
      // The web view may open later than the call returns, as a token may have to be fetched
      // first, hence the wait before the params are read.
      act(() => startSearch(params));
      await waitFor(() => expect(getScreen()).toBe('web-view'));
      return (navigation.getCurrentRoute()?.params ?? {}) as WebViewParams;
    },
  };
};

const reported: unknown[] = [];
beforeEach(() => {
  // Emptied in place, since the array is a constant that the listener and the tests share.
  reported.length = 0;
  reportEventsTo((name, args) => reported.push([name, ...args]));
});

test('a guest searches in plain words and without a token', async () => {
  const {search} = await openSearch('en-FR');
  const {url, title, header} = await search(roundTrip);
  expect(url).toBe(`http://sandbox/en-EU/shop/flights?source=app${query}`);
  expect({title, header}).toEqual({title: '', header: undefined});
  // Days lose their leading zero in queryDate, 07 and 14 giving '7-14', but keep it in the written
  // dates.
  expect(reported).toEqual([
    [
      'bookingFlightSearchEvent',
      roundTrip.passengerCounts,
      {queryDate: '7-14', arrivalStation: 'FAO', departureStation: 'AMS'},
      false,
      false,
      {booking_type: 'Return'},
      '07 Mar 2027',
      '14 Mar 2027',
    ],
  ]);
});

test('who is signed in brings the token, and the search as one encoded path', async () => {
  const {search, store} = await openSearch('nl-BE', 'sanne.devries');
  const {url, header} = await search(oneWay);
  const [logInPage, path = ''] = url?.split('redirectPath=') ?? [];
  expect(logInPage).toBe('http://sandbox/nl-BE/login?');
  // No bare slash, question mark, ampersand or equals sign may be left, or the parameters of the
  // search would be read as those of the log-in page.
  expect(path).toMatch(/^%2Fnl-BE%2F[^/?&=]+$/);
  expect(decodeURIComponent(path)).toMatch(
    /shop\/flights\?source=app&ds=AMS&as=FAO&r=false&od=07&om=03&oy=2027&ap=2&cp=1&ip=0$/,
  );
  const {token} = store.getState().auth.tokens.private.withLogin.data.access;
  // The header is awaited because the params may carry it as a promise.
  expect(await header).toEqual({Authorization: `Bearer ${token}`});
  // The empty objects match anything, so the event's name and the passengers are left unchecked
  // here. One way has a single day and an empty return date.
  expect(reported).toMatchObject([
    [{}, {}, {queryDate: '7'}, false, false, {booking_type: 'One-Way'}, '07 Mar 2027', ''],
  ]);
});

test('who has left before the log-in was renewed is not called back to the shop', async () => {
  const {store, navigation, getScreen} = await openSearch('nl-BE', 'sanne.devries');
  const getLogin = () => store.getState().auth.tokens.private.withLogin.data;
  const {access, refresh} = getLogin();
  // An expiry of 0 lies in the past, so the search has to renew the token before it can go on.
  store.dispatch(loadTokensForPrivateData({data: {access: {...access, expiresAt: 0}, refresh}}));
  // Both happen in one act, so the traveller has left before the renewal can answer.
  act(() => {
    startSearch(oneWay);
    navigation.navigate('main', {screen: 'more'} as never);
  });
  await waitFor(() => expect(getLogin().access.token).not.toBe(access.token));
  // Lets pending promises finish after the new token has arrived. Without it, a web view that
  // opened late would go unnoticed.
  await act(async () => {});
  expect(getScreen()).toBe('more');
});

test('a booking made in the shop ends on the success page, above the search', async () => {
  const {search, store, getScreen, getScreens, getSuccessParams} = await openSearch('fr-BE');
  const {onUrlChange} = await search(oneWay);
  // The texts have to be there before the confirmation address comes, as without them the web view
  // stays open.
  await waitFor(() => expect(store.getState().kontentAI.bookingConfirmation.data.dialog.title).not.toBe(''));
  // An ordinary page of the shop must not end the flow.
  act(() => onUrlChange?.('http://sandbox/fr-BE/shop/book-a-flight/flights/search/'));
  expect(getScreen()).toBe('web-view');
  act(() => onUrlChange?.('http://sandbox/my-korbelund/fr-be/booking-confirmation?reference=AB12CD'));
  // The web view is gone from the stack, so going back from the success page leads to the search,
  // not to the finished shop.
  expect(getScreens()).toEqual(['main', 'common-success']);
  const {header, title, details, imageUrl, primaryButtonConfig, secondaryButtonConfig} = getSuccessParams();
  expect(header).toBe(title);
  for (const text of [title, details, imageUrl, primaryButtonConfig.label, secondaryButtonConfig.label])
    expect(text).not.toBe('');
  act(secondaryButtonConfig.onPress);
  expect(getScreen()).toBe('home');
  expect(getScreens()).toEqual(['main']);
});

// The reference is what the app should remember in the end. It stays empty for who is signed in,
// and for an address whose reference decodes to '<b>AB12CD', which is not taken over even in part.
test.each([
  {name: 'a guest looks up the new booking', reference: 'AB12CD'},
  {name: 'a guest does so, too, where an earlier one was looked up', trip: 'RT7M4K', reference: 'AB12CD'},
  {name: 'who is signed in sees all of them', personId: 'sanne.devries'},
  {name: 'a guest types in what the address does not tell', query: '?reference=%3Cb%3EAB12CD'},
])(
  'after a booking, in My trips, $name',
  async ({reference = '', trip, personId, query = '?reference=AB12CD'}) => {
    const {search, store, navigation, getScreens, getSuccessParams} = await openSearch('en-EU', personId);
    if (trip) store.dispatch(setTripWillBeStored({bookingReference: trip, lastName: '', flightDate: ''}));
    const {onUrlChange} = await search(oneWay);
    await waitFor(() =>
      expect(store.getState().kontentAI.bookingConfirmation.data.dialog.title).not.toBe(''),
    );
    act(() => onUrlChange?.(`http://sandbox/my-korbelund/en-eu/booking-confirmation${query}`));
    act(getSuccessParams().primaryButtonConfig.onPress);
    expect(store.getState().myTrips.bookedReference).toBe(reference);
    // With a reference the booking opens above the tabs, and going back has to lead to My trips.
    // Without one, My trips itself is shown at once.
    expect(getScreens()).toEqual(reference ? ['main', 'manage-booking'] : ['main']);
    if (reference) act(navigation.goBack);
    expect(navigation.getCurrentRoute()?.name).toBe('manage-booking-entry');
  },
);

test('without the texts of the success page a booking ends on the shop’s own', async () => {
  const {search, store, world, getScreen} = await openSearch('nl-NL');
  // Queued before the search starts, so that the request for the texts meets the failure.
  world.nextAnswers.push({path: '/cms/', status: 500});
  const {onUrlChange} = await search(oneWay);
  // Waiting for the error makes sure that the texts have failed and are not merely still on their
  // way.
  await waitFor(() => expect(store.getState().kontentAI.bookingConfirmation.error).toBeDefined());
  act(() => onUrlChange?.('http://sandbox/my-korbelund/nl-nl/booking-confirmation?reference=AB12CD'));
  expect(getScreen()).toBe('web-view');
});

// The third address has the same parts as the second, but with the language first, and does not
// count. useBooking is called outside of a component here, so it cannot use React's hooks.
test.each([
  ['https://site/nl/boek-een-vlucht/betalingen/bevestig/AB12CD', true],
  ['https://site/my-korbelund/pt-pt/booking-confirmation?id=1', true],
  ['https://site/nl-nl/my-korbelund/booking-confirmation', false],
])('%s confirms a booking: %s', (url, isConfirmed) => {
  expect(useBooking().isPaymentSuccessURLMatched(url)).toBe(isConfirmed);
});

test('a search outside of the wrapper is a fault of the program', () => {
  // React logs errors thrown while rendering; the mock keeps the expected one out of the test
  // output.
  jest.spyOn(console, 'error').mockImplementation(() => {});
  expect(() => render(<Search />)).toThrow('useWebBasedBookingContext must be used within');
});

import {createStorage} from '../../core/persistence/Storage';
import {resetTokensForPrivateData} from '../../core/store/authActions';
import {setCookiesPermission, setUserAsGuest} from '../../core/store/authSlice';
import {resetStoredTrip, setStoredSession, setTripWillBeStored} from '../../core/store/featureActions';
import {setLocale} from '../../core/store/localizationSlice';
import {openKeyValueStore} from '../../platform/keyValueStore';
import {createRepositories} from './createRepositories';
import {createStore} from './store';

const start = () =>
  createStore(
    createRepositories(),
    createStorage(() => openKeyValueStore({id: 'test', encryptionKey: 'key'})),
  );

test('the first state after a restart has what the last run stored', () => {
  const locale = {languageTag: 'nl-BE', languageCode: 'nl', countryCode: 'BE', isRTL: false};
  const cookies = {preferences: false, statistics: true, marketing: false};
  const device = {token: 'device', expiresAt: 1900000000000};
  const first = start();
  first.dispatch(setLocale(locale));
  first.dispatch(setUserAsGuest());
  first.dispatch(setCookiesPermission(cookies));
  first.dispatch({type: 'auth/manageAccessTokenWithDeviceId/fulfilled', payload: device});

  const {localization, auth} = start().getState();
  expect(localization.locale).toEqual({data: locale, isLocaleSet: true, isLocalStorageChecked: true});
  expect(auth.tokens).toMatchObject({
    isGuestUser: true,
    isLoggedIn: false,
    public: {withDeviceId: {data: device}},
  });
  expect(auth.permissions.cookies).toEqual(cookies);
});

const login = {
  access: {token: 'a', expiresAt: 1900000000000},
  refresh: {token: 'r', expiresAt: 1900000000000},
};

const trip = {bookingReference: 'RT7M4K', lastName: 'Jansen', flightDate: '2030-01-02'};

test('a login that survives counts as one', () => {
  start().dispatch({type: 'auth/getRefreshTokenByAccessToken/fulfilled', payload: login});
  const {tokens} = start().getState().auth;
  expect(tokens).toMatchObject({isLoggedIn: true, isGuestUser: false, private: {withLogin: {data: login}}});
});

test('who looks up a booking after a log-out has chosen to go on as a guest, also without it later', () => {
  const first = start();
  first.dispatch({type: 'auth/getRefreshTokenByAccessToken/fulfilled', payload: login});
  first.dispatch(resetTokensForPrivateData());
  const isGuest = () => start().getState().auth.tokens.isGuestUser;
  expect(isGuest()).toBe(false);
  first.dispatch(setTripWillBeStored(trip));
  expect([first.getState().auth.tokens.isGuestUser, isGuest()]).toEqual([true, true]);
  first.dispatch(resetStoredTrip());
  expect(isGuest()).toBe(true);
});

test('whoever signs out takes their booking along, for good', () => {
  const store = start();
  const before = store.getState();
  store.dispatch({type: 'auth/getRefreshTokenByAccessToken/fulfilled', payload: login});
  store.dispatch(setTripWillBeStored(trip));
  store.dispatch(setStoredSession({sessionId: 'session'}));
  store.dispatch(resetTokensForPrivateData());
  for (const {myTrips, shopping} of [store.getState(), start().getState()])
    expect({myTrips, shopping}).toEqual({myTrips: before.myTrips, shopping: before.shopping});
});

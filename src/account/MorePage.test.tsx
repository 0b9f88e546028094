/*
 * Plays the "more" tab together with the profile and language pages, in a sandbox whose server
 * answers can be replaced. A test starts the app in English, signs in if it needs a customer,
 * queues the failures it wants, and only then draws the screens, since drawing them already sends
 * requests. After that it presses what is on the screen and reads the result from the store, the
 * current screen or the reported events.
 */
import {act, fireEvent, screen, waitFor} from '@testing-library/react';
import {drawScreens} from '../../tools/jest/drawScreens';
import {playSandbox} from '../../tools/jest/playSandbox';
import {reportEventsTo} from '../analytics/useAnalyticsEvents';
import {getLocaleOfTag} from '../common/localeTags';
import {loadStatesFromMMKV} from '../core/persistence/loadStatesFromMMKV';
import {setLocale} from '../core/store/localizationSlice';
import LanguageRegionSelectionPage from './LanguageRegionSelectionPage';
import MorePage from './MorePage';
import ProfileDetailsPage from './ProfileDetailsPage';
import {getMyProfileFromApi} from './profileSlice';

/**
 * The locale is fixed here because the tests find most things by their English labels.
 */
const start = () => {
  const app = playSandbox();
  app.store.dispatch(setLocale(getLocaleOfTag('en-EU')));
  return app;
};

const draw = ({store}: ReturnType<typeof start>) =>
  drawScreens(store, {
    more: MorePage,
    profile: ProfileDetailsPage,
    'language-selection': LanguageRegionSelectionPage,
  });

const press = async (name: string) => fireEvent.click(await screen.findByLabelText(name));

test('a profile that does not load can be asked for three times', async () => {
  const app = start();
  await app.signIn();
  const failure = {path: '/my/profile', status: 500};
  app.world.nextAnswers.push(failure);
  const {getScreen} = draw(app);
  // No name has been loaded, so the row bears the general title in its place.
  await press('My Korbelund. View your profile');
  expect(getScreen()).toBe('profile');
  for (const _ of [1, 2, 3]) {
    await press('Try again');
    await waitFor(() => expect(app.store.getState().profile.profile.isProfileLoading).toBe(false));
  }
  // After the third try the message stays, but the button to ask again is gone.
  await screen.findByText('Your profile didn’t load');
  expect(screen.queryByLabelText('Try again')).toBeNull();
});

test('a customer keeps their name when it cannot be read again', async () => {
  const app = start();
  await app.signIn();
  draw(app);
  await screen.findByLabelText('Sanne de Vries. View your profile');
  // Queued only after the name is on the screen, so that the first reading succeeds and the second
  // one fails.
  app.world.nextAnswers.push({path: '/my/profile', status: 500});
  await act(async () => void (await app.store.dispatch(getMyProfileFromApi())));
  screen.getByLabelText('Sanne de Vries. View your profile');
});

test('what does not need the name of a customer does not wait for it', async () => {
  const app = start();
  await app.signIn();
  // Only the pending action is dispatched, by hand and with a made-up request id. No request
  // belongs to it, so no answer will ever end this loading.
  app.store.dispatch(getMyProfileFromApi.pending('late', undefined));
  draw(app);
  await screen.findByLabelText('My Korbelund. View your profile');
  await waitFor(() => expect(screen.queryByLabelText('Loading')).toBeNull());
});

test('whoever logs out leaves no booking behind, not even for the next start', async () => {
  const app = start();
  await app.signIn();
  app.lookUp();
  const {getScreen} = draw(app);
  await press('Log out');
  expect(getScreen()).toBe('home');
  // Reads the saved states back into the store, as a start does. The expectations below thus also
  // fail if logging out empties the store but leaves the old booking or profile in storage.
  loadStatesFromMMKV(app.store);
  const {myTrips, profile, auth} = app.store.getState();
  expect(myTrips.tripWillBeStored.bookingReference).toBe('');
  expect(profile.profile.data.customerId).toBe('');
  expect(auth.tokens.isLoggedIn).toBe(false);
});

test('a press on the profile is reported in the same words in every language', async () => {
  const app = start();
  app.store.dispatch(setLocale(getLocaleOfTag('nl-NL')));
  await app.signIn();
  const {navigation, getScreen} = draw(app);
  act(() => navigation.navigate('profile'));
  // Found by test id, as the labels are in Dutch here.
  await screen.findByTestId('profile-buttons-logout-button');
  const pressed: unknown[] = [];
  // Listening starts once the page is drawn, so that the list holds the two presses and not what
  // was reported on the way there.
  reportEventsTo((name, values) => pressed.push([name, ...values]));
  fireEvent.click(screen.getByTestId('profile-buttons-edit-button'));
  await waitFor(() => expect(getScreen()).toBe('web-view'));
  fireEvent.click(screen.getByTestId('profile-buttons-logout-button'));
  expect(pressed).toEqual(
    ['edit account details', 'log out'].map(text => ['selectButtonEvent', text, undefined, undefined, text]),
  );
});

test('a language can be chosen by ear, also when the editors’ names for it did not come', async () => {
  const app = start();
  app.world.nextAnswers.push({path: '/languages', status: 500});
  const getLocale = () => app.store.getState().localization.locale.data;
  const chosen: unknown[] = [];
  reportEventsTo((name, values) => {
    // The language code is read at the moment of the report. Getting 'fr' next to 'fr-BE' proves
    // that the locale was already changed when the event went out.
    if (name === 'languageSelectorEvent') chosen.push(...values, getLocale().languageCode);
  });
  const {getScreen} = draw(app);
  await press('Country and language');
  await press('Français, BE');
  expect(getScreen()).toBe('home');
  expect(getLocale()).toEqual(getLocaleOfTag('fr-BE'));
  expect(chosen).toEqual(['fr-BE', 'fr']);
  // The new language makes the contents load again. Waiting for them keeps their answers from
  // arriving after the test has ended.
  const isLoading = () => Object.values(app.store.getState().kontentAI).some(({isLoading}) => isLoading);
  await waitFor(() => expect(isLoading()).toBe(false));
});

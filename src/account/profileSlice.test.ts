import {playSandbox} from '../../tools/jest/playSandbox';
import {getLocaleOfTag} from '../common/localeTags';
import {resetTokensForPrivateData} from '../core/store/authActions';
import {setLocale} from '../core/store/localizationSlice';
import {convertProfileApiToDto} from './convertProfile';
import {getMyProfileFromApi, postTripToMyProfileWithBookingReferance} from './profileSlice';

let app: ReturnType<typeof playSandbox>;
const state = () => app.store.getState().profile;
const load = () => app.store.dispatch(getMyProfileFromApi());
const countLoads = () => app.sent.filter(({url}) => url.endsWith('/my/profile')).length;

const ENVELOPE = {customerId: '1', timeGenerated: '2027-03-07T10:00:00Z'};

beforeEach(async () => {
  app = playSandbox();
  app.store.dispatch(setLocale(getLocaleOfTag('nl-BE')));
  await app.signIn();
});

test.each([
  {languageCode: 'nl', dateOfBirth: '05/03/1990', shown: '05 mrt. 1990'},
  {languageCode: 'fr', dateOfBirth: '31/12/1990', shown: '31 déc. 1990'},
  {languageCode: 'de', dateOfBirth: '05/03/1990', shown: '05 Mar 1990'},
  {languageCode: 'en', dateOfBirth: undefined, shown: ''},
  {languageCode: 'en', dateOfBirth: '1990-03-05', shown: ''},
])('the birthday $dateOfBirth is "$shown" in $languageCode', ({languageCode, dateOfBirth, shown}) => {
  expect(convertProfileApiToDto({...ENVELOPE, data: {dateOfBirth}}, languageCode).dateOfBirth).toBe(shown);
});

test('a profile is asked for once at a time, and outlives a failure', async () => {
  await Promise.all([load(), load()]);
  expect(countLoads()).toBe(1);
  const {profile} = state();
  expect(profile).toEqual({
    data: {
      customerId: 'sanne.devries',
      emailAddress: 'sanne.devries@example.com',
      firstname: 'Sanne',
      lastname: 'de Vries',
      phoneNumber: '+31 6 12345678',
      dateOfBirth: '05 mrt. 1990',
      gender: 'Female',
      salutation: undefined,
    },
    isProfileLoading: false,
  });
  app.world.nextAnswers.push({path: '/my/profile', status: 500, count: 1});
  await load();
  const again = load();
  expect(state().profile).toEqual(profile);
  await again;
  expect(state().profile).toEqual(profile);
});

test('a profile that comes after its customer has gone is thrown away', async () => {
  const late = load();
  app.store.dispatch(resetTokensForPrivateData());
  await app.signIn('bram.jansen');
  await load();
  await late;
  expect(state().profile.data.firstname).toBe('Bram');
});

test('a refused token signs out', async () => {
  app.world.nextAnswers.push({path: '/my/profile', status: 401});
  await load();
  expect(app.store.getState().auth.tokens.isLoggedIn).toBe(false);
});

test.each([
  {status: 200, postTripToMyProfile: {bookingReference: 'RT7M4K', isLoading: false, isSuccess: true}},
  {status: 201, postTripToMyProfile: {isLoading: false, isSuccess: false, error: true}},
])('a booking that the service takes with $status', async ({status, postTripToMyProfile}) => {
  app.world.nextAnswers.push({path: '/my/bookings', status, json: {data: {bookingReference: 'RT7M4K'}}});
  const trip = {bookingReference: 'rt7m4k', lastName: 'de Vries', flightDate: '2027-03-07'};
  const outcome = await app.store.dispatch(postTripToMyProfileWithBookingReferance(trip));
  expect(outcome.payload).toBe(status === 200 ? 'RT7M4K' : false);
  expect(await app.sent.at(-1)?.json()).toEqual({...trip, bookingReference: 'RT7M4K'});
  expect(state().postTripToMyProfile).toEqual(postTripToMyProfile);
});

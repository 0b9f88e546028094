/*
 * Checks the payloads from the outside: the tests call `createEventPayloads` with a made-up state
 * and look at what each collector would get. They cover consent, optional fields, push messages
 * and the permission for notifications. The last test concerns `transformEventDataToLowercase`,
 * which `createEventPayloads` does not apply itself, so mixed case such as 'Book' is still
 * expected in the others.
 */
import type {RootState} from '../../core/store/RootState';
import type {AnalyticsEventName, AnalyticsEvents} from '../analyticsEvents.types';
import {transformEventDataToLowercase} from '../transformEventDataToLowercase';
import {createEventPayloads} from './createEventPayloads';

type Device = RootState['deviceInformation']['consent']['data'];

/**
 * Somebody unrecognized who consented to nothing. The empty `krId` matters too: the tests below
 * see it sent as '' for a button and left out for a push message.
 */
const device = {recognized: false, krContents: [], krId: '', appDeviceId: 'device'};
const marketing = {name: 'marketing', value: true};
const statistics = {name: 'statistics', value: true};

/**
 * Holds just the parts of the state that `createBasePayloads` reads, hence the cast through
 * `unknown`. Code that reads another part needs it added here, or it meets `undefined`.
 */
const stateOf = (changes: Partial<Device>, notificationStatus?: number) =>
  ({
    auth: {tokens: {isLoggedIn: true}, permissions: {notificationStatus}},
    localization: {locale: {data: {languageCode: 'nl', countryCode: 'BE'}}},
    deviceInformation: {consent: {data: {...device, ...changes}}},
  }) as unknown as RootState;

const create = <Name extends AnalyticsEventName>(
  name: Name,
  args: Parameters<AnalyticsEvents[Name]>,
  state = stateOf({}),
) => createEventPayloads(name, args, {screen_name: 'homepage', screen_class: 'homepage'}, state);

// Each case offers ids that must be held back. The first has both ids and no consent; the second
// has consent for statistics but is not recognized; in the third marketing is listed with `value:
// false`, which must count as refused. `told` also fixes the form of the consent text: 'provided|'
// and then the granted names, joined by commas.
test.each<{name: string; device: Partial<Device>; told: object; untold: string[]}>([
  {
    name: 'who allowed nothing',
    device: {recognized: true, userId: '7', marketingDataId: '8'},
    told: {user_permissions: 'provided|', marketing_id: ''},
    untold: ['user_id', 'marketing_id_wz'],
  },
  {
    name: 'whom the airline does not recognise',
    device: {krContents: [marketing, statistics], userId: '7', marketingDataId: '8'},
    told: {user_permissions: 'provided|marketing,statistics', marketing_id_wz: '8'},
    untold: ['user_id'],
  },
  {
    name: 'whom it recognises',
    device: {recognized: true, krContents: [statistics, {...marketing, value: false}], userId: '7'},
    told: {user_permissions: 'provided|statistics', user_id: '7'},
    untold: ['marketing_id_wz'],
  },
])('Firebase hears no more than it may of somebody $name', ({device, told, untold}) => {
  const {firebase} = create('addSeatEvent', [], stateOf(device));
  expect(firebase).toMatchObject({...told, country_code: 'be', environment: 'sandbox'});
  // `toMatchObject` ignores surplus fields, so a leaked id would pass unless its absence is
  // checked by name.
  for (const field of untold) expect(firebase).not.toHaveProperty(field);
});

test('a button without an id or an address says so by leaving them out or empty', () => {
  const {firebase, snowplow} = create('selectButtonEvent', ['Book']);
  expect(firebase).toMatchObject({component_text: 'Book', link_url: '', deeplink: ''});
  expect(snowplow).toMatchObject({outbound_link: '', korbelund_marketing_id: ''});
  expect(firebase).not.toHaveProperty('component_id');
  // The empty texts stand for link and deeplink, as the id is the fourth argument. It is made
  // small by the payload itself, 'try Again' becoming 'try again'.
  expect(create('selectButtonEvent', ['', '', '', 'try Again']).snowplow?.component_id).toBe('try again');
});

test('a push message has a screen of its own, and the question for it is a step of onboarding', () => {
  const ids = {interactionId: '1', treatmentId: ''};
  const opened = create('pushNotificationEvent', [{action: 'opened', ...ids, consent: 'allow'}]);
  // Compared as a whole to show what is left out: the consent, since the action is no question,
  // and the treatment and marketing ids, since they are empty. The current screen 'homepage' must
  // not show up either.
  expect(opened.snowplow).toEqual({
    event: 'PushNotification',
    screen_name: 'notification',
    screen_class: 'notification',
    language: 'nl',
    country_code: 'be',
    recognized_user: false,
    environment: 'sandbox',
    notification_action: 'opened',
    notification_interaction_id: '1',
    user_logged_in: 'yes',
    korbelund_device_id: 'device',
  });
  // The same ids are handed in again, but now the screen is the onboarding step, the answer is
  // told and the interaction id is not.
  const asked = create('pushNotificationEvent', [{action: 'consent', ...ids, consent: 'allow'}]);
  expect(asked.firebase).toMatchObject({screen_name: 'push-notifications', notification_consent: 'allow'});
  expect(asked.firebase).not.toHaveProperty('notification_interaction_id');
});

// Only 1 stands for a granted permission; no status, 0 and 2 all have to come out as 'false'.
test.each([
  [undefined, 'false'],
  [0, 'false'],
  [1, 'true'],
  [2, 'false'],
])('a view with the permission for notifications at %s', (status, consent) => {
  const {snowplow} = create('screenViewEvent', ['home'], stateOf({}, status));
  expect(snowplow?.user_notification_consent).toBe(consent);
});

test('only texts become small, and never the name of an event', () => {
  const payload = {
    event: {name: 'SelectButton'},
    items: [{item_id: 'SEAT'}, 'A'],
    extra: {event: 'KeepMe', text: 'É'},
    count: 3,
    none: null,
  };
  // `event` keeps its value at any depth, whether it is a text or an object with texts inside.
  // Lists are walked through, accented letters change as well, and numbers and `null` stay as they
  // are.
  expect(transformEventDataToLowercase(payload)).toEqual({
    event: {name: 'SelectButton'},
    items: [{item_id: 'seat'}, 'a'],
    extra: {event: 'KeepMe', text: 'é'},
    count: 3,
    none: null,
  });
});

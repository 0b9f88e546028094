/*
 * Sets up the phone that the browser stands in for: its system, connection, languages, position
 * and permissions. All switches have a path under `device`, and for such a path `control` also
 * sends the new settings to the open app.
 */
import {button, changeWorld, control, note, readWorld} from '../kit.js';

/**
 * "Denied" still lets the app ask; "blocked" is a refusal for good.
 */
const PERMISSION = {yes: 'granted', 'not asked yet': 'denied', 'no, never': 'blocked'};

/**
 * `control` finds the present choice by comparing JSON, so lists and objects work as values. The
 * fields of a position must keep the order they have in the world.
 */
const SWITCHES = [
  ['System', 'device.platform', {iPhone: 'ios', Android: 'android'}],
  [
    'Version of Android',
    'device.apiLevel',
    {
      '10 (level 29)': 29,
      '11 (level 30)': 30,
      '12L (level 32)': 32,
      '13 (level 33)': 33,
      '15 (level 35)': 35,
    },
  ],
  ['Connected', 'device.isConnected'],
  ['Has a wallet for passes', 'device.hasWallet'],
  [
    'Languages',
    'device.preferredLocales',
    {
      'those of the browser': [],
      'English (Ireland)': ['en-IE'],
      'English (UK)': ['en-GB'],
      'Dutch (Netherlands)': ['nl-NL'],
      'Dutch (Belgium)': ['nl-BE'],
      'French (France)': ['fr-FR'],
      'German (Germany)': ['de-DE'],
      'English (US)': ['en-US'],
    },
  ],
  ['Position may be used', 'device.locationPermission', PERMISSION],
  [
    'Position',
    'device.position',
    {
      Amsterdam: {latitude: 52.31, longitude: 4.76},
      Eindhoven: {latitude: 51.45, longitude: 5.37},
      Paris: {latitude: 48.85, longitude: 2.35},
    },
  ],
  ['Notifications may be shown', 'device.notificationPermission', PERMISSION],
  ['Tracking may happen', 'device.trackingPermission', PERMISSION],
  ['Asked by the phone, the traveller says', 'device.permissionAnswer', {yes: 'granted', no: 'blocked'}],
];

/**
 * Empties the browser storage of this origin and sets the permissions back to not asked. The
 * deletions are begun but not awaited, and a database that is still open goes once its connections
 * close.
 */
const installAnew = async () => {
  localStorage.clear();
  for (const {name} of await indexedDB.databases()) indexedDB.deleteDatabase(name);
  const {device} = await readWorld();
  // Fits `locationPermission`, `notificationPermission` and `trackingPermission`.
  // `permissionAnswer` ends differently, so what the traveller will say is kept.
  for (const name of Object.keys(device))
    if (name.endsWith('Permission')) device[name] = PERMISSION['not asked yet'];
  // Goes to the world alone; unlike a switch it sends the open app nothing.
  await changeWorld({device});
};

/** In a browser the phone is played. */
export const played = {
  title: 'The phone',
  show: world => [
    ...SWITCHES.map(control(world)),
    button('Install the app anew', installAnew),
    note('An open app hears of the settings at once. Once installed anew, it has to be reloaded.'),
  ],
};

/*
 * Shows each installation the airline knows, with the consents it holds and switches for what it
 * answers about them. The switches are made by `control`, from a path that is put together for
 * each installation.
 */
import {control, make, note} from '../kit.js';

/**
 * same('None', 'Active') gives {none: 'None', active: 'Active'}: the name in small letters, the
 * value as the world has it.
 */
const same = (...names) => Object.fromEntries(names.map(name => [name.toLowerCase(), name]));

/**
 * The second item is only the last part of the path; `show` puts the installation before it.
 */
const SWITCHES = [
  [
    'Consents',
    'krConsentStatus',
    {
      'as chosen here': 'Updated',
      'never chosen': 'Initial',
      'changed elsewhere': 'Changed',
      'merged elsewhere': 'Merged',
      'of another account': 'Switched',
    },
  ],
  ['Push token', 'pushTokenStatus', same('None', 'Active', 'Expired')],
  ['Language', 'locale', {Dutch: 'nl', English: 'en', French: 'fr'}],
];

/**
 * No consents give an empty text, which makes `show` say that nobody asked yet.
 */
const tell = consents => consents.map(({name, value}) => `${name}: ${value ? 'yes' : 'no'}`).join(', ');

/** The newest first: that is the app which was opened last for the first time. */
export const installedApps = {
  title: 'What the airline knows of the app',
  // `control` splits a path at its dots, so an id must not contain one.
  show: world => [
    ...Object.entries(world.installedApps)
      .reverse()
      .map(([id, {krConsents}]) =>
        make(
          'div',
          {},
          make('strong', {}, `Installation ${id}`),
          make('p', {}, tell(krConsents) || 'Not asked for consent yet'),
          ...SWITCHES.map(([name, key, choices]) =>
            control(world)([name, `installedApps.${id}.${key}`, choices]),
          ),
        ),
      ),
    note('The app reads it at its start. Consents that were changed elsewhere bring the cookie sheet back.'),
  ],
};

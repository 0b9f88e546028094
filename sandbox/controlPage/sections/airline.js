/*
 * Shows switches for what the airline tells the app, each tied by `control` to a path in the
 * world. The last one is made at each drawing, because its choices are the bookings of that
 * moment.
 */
import {control, note} from '../kit.js';

const SWITCHES = [
  ['Maintenance', 'remoteConfig.maintenance_mode'],
  [
    'Verdict on this version',
    'updateAction',
    {'up to date': 'NoUpdate', 'an update is there': 'OptionalUpdate', 'must be updated': 'ForcedUpdate'},
  ],
  ['Ask the app to prove itself', 'isAttestationRequired'],
  ['Recommend flights', 'remoteConfig.flight_recommender_enabled'],
  ['Show recent searches', 'remoteConfig.recent_searches_enabled'],
  ['Texts may be kept by the app', 'remoteConfig.kontentai_cache_enabled'],
];

export const airline = {
  title: 'The airline',
  show: world => {
    const references = world.bookings.map(({reference}) => [reference, reference]);
    // A booking is both name and value here: RT7M4K adds {RT7M4K: 'RT7M4K'} after the two fixed
    // choices.
    const choices = {'the first to leave': '', none: 'none', ...Object.fromEntries(references)};
    return [
      ...SWITCHES.map(control(world)),
      control(world)(['Next flight on home', 'bookingOnHome', choices]),
      note('The app asks when it starts, and for the next flight whenever home opens.'),
    ];
  },
};

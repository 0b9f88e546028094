/*
 * Lets the tester decide on consents for the traveller, and shows which events reached the two
 * collectors. Decisions go straight to the open app over the `phone` channel and leave the world
 * as it is. The events come from `collected` in the world, and both lists are made by
 * `collectorOf`.
 */
import {button, make, note, phone} from '../kit.js';

const consents = (preferences, statistics, marketing) => [
  {name: 'preferences', value: preferences},
  {name: 'statistics', value: statistics},
  {name: 'marketing', value: marketing},
];

const DECISIONS = {
  'Allow everything': consents(true, true, true),
  'Refuse statistics': consents(true, false, true),
  'Refuse everything': consents(false, false, false),
};

/* Every event has these, so they say nothing about it. */
const COMMON = new Set(
  `event screen_name screen_class language country_code recognized_user environment user_logged_in
  korbelund_marketing_id korbelund_device_id user_notification_consent user_login_status user_permissions
  marketing_id user_id marketing_id_wz component_name`.split(/\s+/),
);

/**
 * A list is told by its length, so three products read as 3; the record below has them in full.
 */
const tell = value => (Array.isArray(value) ? `${value.length}` : String(value));

/**
 * {event: 'search', item_count: 2, currency: ''} becomes "item count: 2": common names and empty
 * values are left out, but 0 and false stay.
 */
const summarise = data =>
  Object.entries(data)
    .filter(([name, value]) => !COMMON.has(name) && value !== '' && value !== null)
    .map(([name, value]) => `${name.replaceAll('_', ' ')}: ${tell(value)}`)
    .join(', ');

/**
 * Holds keys such as "snowplow 0". It lives outside `show`, since each drawing makes new elements
 * that know nothing of the old ones.
 */
const opened = new Set();

/* The whole record opens on a click, and stays open when the page is drawn again. */
const show = (key, number, {event, data, context, fault}) => {
  const line = [`${number}. `, make('strong', {}, event), ` ${data.screen_name ?? ''} `];
  const details = make(
    'details',
    {open: opened.has(key), ontoggle: () => opened[details.open ? 'add' : 'delete'](key)},
    make('summary', {}, ...line, fault ? make('em', {}, `Refused: ${fault}`) : summarise(data)),
    make('pre', {}, JSON.stringify({data, ...context, fault}, undefined, 2)),
  );
  return details;
};

export const decisions = {
  title: 'What the traveller allows',
  show: () => [
    ...Object.entries(DECISIONS).map(([name, consents]) => button(name, () => phone.postMessage({consents}))),
    note('An open app hears of it at once. Before the first decision it tells nobody anything.'),
  ],
};

/**
 * "Show again" needs no act of its own: the button sends `changed` afterwards, and that reads the
 * world anew.
 */
const collectorOf = (title, collector) => ({
  title,
  show: ({collected}) => [
    button('Show again', () => undefined),
    ...collected[collector].map((event, index) => show(`${collector} ${index}`, index + 1, event)),
    collected[collector].length ? '' : note('Nothing so far.'),
  ],
});

export const snowplow = collectorOf('What reached Snowplow', 'snowplow');
export const firebase = collectorOf('What reached Firebase Analytics', 'firebase');

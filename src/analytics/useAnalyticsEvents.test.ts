import {SNOWPLOW_EVENT_NAME_TO_VALIDATION_SCHEMA} from './eventNames';
import {analyticsEvents as events, reportEventsTo} from './useAnalyticsEvents';

const reported: [name: string, screenName?: string][] = [];
const lastReported = () => reported.at(-1);

beforeEach(() => {
  reported.length = 0;
  reportEventsTo((name, _args, screen) => reported.push([name, screen?.screen_name]));
});

test('an event belongs to the screen that was viewed last', () => {
  events.screenViewEvent('home');
  events.selectButtonEvent('Book');
  expect(reported).toEqual([
    ['screenViewEvent', 'homepage'],
    ['selectButtonEvent', 'homepage'],
  ]);
});

test('a route without a name reports no view, and what follows belongs to no screen', () => {
  events.screenViewEvent('home');
  events.screenViewEvent('payment-web-view');
  events.selectButtonEvent('Pay');
  expect(reported).toEqual([
    ['screenViewEvent', 'homepage'],
    ['selectButtonEvent', undefined],
  ]);
});

test('a press in the main navigation is reported for every route, on the screen it leads to', () => {
  events.selectMainNavigationEvent('more', 'more');
  expect(lastReported()).toEqual(['selectMainNavigationEvent', 'menu']);
  events.selectMainNavigationEvent('back', 'unknown');
  expect(lastReported()).toEqual(['selectMainNavigationEvent', undefined]);
});

test('after a choice of cookies the user is on the tracking permissions', () => {
  events.screenViewEvent('home');
  events.acceptAllCookiesEvent('Accept all');
  events.selectButtonEvent('Next');
  expect(lastReported()).toEqual(['selectButtonEvent', 'tracking-permissions']);
});

test.each([
  ['AddSeat', 'app/AddSeat'],
  ['recommender_block', 'unified/recommender_block'],
  ['purchase', 'unified/Purchase'],
])('the schema of %s', (event, path) => {
  expect(SNOWPLOW_EVENT_NAME_TO_VALIDATION_SCHEMA[event]).toBe(
    `iglu:com.korbelund.snowplow.${path}/jsonschema/1-0-0`,
  );
});

test('38 events have a schema, "CustomEvent" has none', () => {
  expect(Object.keys(SNOWPLOW_EVENT_NAME_TO_VALIDATION_SCHEMA)).toHaveLength(38);
  expect(SNOWPLOW_EVENT_NAME_TO_VALIDATION_SCHEMA).not.toHaveProperty('CustomEvent');
});

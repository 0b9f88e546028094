/*
 * Posts one event per case to the collector for Firebase and checks the status together with the
 * fault that was kept. The cases start from one complete event and spoil a single thing, so each
 * fault has one cause.
 */
import {createApp} from '../server';
import {createWorld} from '../world';

const view = {
  event: 'screen_view',
  screen_name: 'homepage',
  screen_class: 'homepage',
  language: 'en',
  country_code: 'eu',
  recognized_user: false,
  environment: 'sandbox',
  user_login_status: 'my korbelund logged in',
  user_permissions: 'provided|',
  marketing_id: '',
};
/**
 * Takes the language out and keeps the other fields, for the case of the missing field.
 */
const {language: _, ...incomplete} = view;

test.each([
  {name: 'takes what fits its schema', event: {name: 'screen_view', parameters: view}, fault: undefined},
  {
    name: 'refuses what it never heard of',
    event: {name: 'screen_seen', parameters: view},
    fault: 'No schema for "screen_seen"',
  },
  {
    name: 'refuses what lacks a field',
    event: {name: 'screen_view', parameters: incomplete},
    fault: '"language" is missing',
  },
  {
    name: 'refuses a field that it does not know',
    event: {name: 'screen_view', parameters: {...view, email: ''}},
    fault: '"email" is not in the schema',
  },
  {
    name: 'refuses a text where it wants another value',
    event: {name: 'screen_view', parameters: {...view, recognized_user: 'no'}},
    fault: '"recognized_user" is no boolean',
  },
])('a collector $name', async ({event, fault}) => {
  // A new world for each case keeps the list of collected events down to the one just sent.
  const world = createWorld();
  const {request} = createApp(world);
  const {status} = await request('/collect/firebase', {method: 'POST', body: JSON.stringify([event])});
  expect(status).toBe(fault ? 422 : 200);
  // A refused event is kept as well, with its fault.
  expect(world.collected.firebase.map(({fault}) => fault)).toEqual([fault]);
});

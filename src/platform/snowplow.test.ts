import {waitFor} from '@testing-library/react';
import {playSandbox} from '../../tools/jest/playSandbox';

jest.mock('react-native-get-random-values', () => ({}));
jest.mock('@react-native-async-storage/async-storage', () => {
  const kept = new Map<string, string>();
  return {
    getItem: async (key: string) => kept.get(key) ?? null,
    setItem: async (key: string, value: string) => kept.set(key, value),
  };
});

type Twin = typeof import('./snowplow');

test.each([
  ['a phone', jest.requireActual<Twin>('./snowplow.ts')],
  ['a browser', jest.requireActual<Twin>('./snowplow.web.ts')],
])('the tracker of %s speaks the language of collectors, and only while it may', async (_, twin) => {
  const {world} = playSandbox();
  let isAllowed = true;
  const endpoint = 'http://sandbox/collect/snowplow';
  const tracker = await twin.createSnowplowTracker({endpoint, mayTrack: () => isAllowed});
  const track = (name: string) =>
    tracker.track({
      schema: 'iglu:com.korbelund.snowplow.unified/IdentityServiceBanner/jsonschema/1-0-0',
      data: {
        event: 'IdentityServiceBanner',
        screen_name: name,
        screen_class: '',
        language: '',
        country_code: '',
        recognized_user: false,
        environment: '',
        user_logged_in: 'no',
      },
    });
  track('first');
  isAllowed = false;
  track('refused');
  isAllowed = true;
  track('last');
  const getOwn = () => world.collected.snowplow.filter(({event}) => event === 'IdentityServiceBanner');
  await waitFor(() => expect(getOwn()).toHaveLength(2));
  expect(getOwn().map(({data, fault}) => [data.screen_name, fault])).toEqual([
    ['first', undefined],
    ['last', undefined],
  ]);
});

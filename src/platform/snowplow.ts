import {newTracker, PlatformContextProperty} from '@snowplow/react-native-tracker';
import type {CreateSnowplowTracker} from './snowplow.types';

export const createSnowplowTracker: CreateSnowplowTracker = async ({endpoint, mayTrack}) => {
  const tracker = await newTracker({
    namespace: 'korbelund_app',
    endpoint,
    platformContext: true,
    platformContextProperties: [PlatformContextProperty.AppleIdfa],
    sessionContext: true,
    deepLinkContext: true,
    screenContext: true,
    installAutotracking: true,
    lifecycleAutotracking: true,
    plugins: [{filter: mayTrack}],
  });
  return {
    track: ({schema = '', data}) => tracker.trackSelfDescribingEvent({schema, data: {...data}}, []),
  };
};

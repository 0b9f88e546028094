import type {BasePayloads, FirebaseEvent, SnowplowEvent} from './basePayloads';
import type {AnalyticsEventPayloads} from './payloads.types';

type Fields = Readonly<Record<string, unknown>>;

/** An event that both collectors know under one key: what both are told of it, and what only one is. */
export const tellBoth = (
  base: BasePayloads,
  event: FirebaseEvent & SnowplowEvent,
  shared: Fields = {},
  onlyFirebase: Fields = {},
  onlySnowplow: Fields = {},
): AnalyticsEventPayloads => ({
  firebase: {...shared, ...base.getFirebaseBaseCustomEventPayload(event), ...onlyFirebase},
  snowplow: {...shared, ...base.getSnowPlowBaseCustomEventPayload(event), ...onlySnowplow},
});

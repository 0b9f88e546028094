import type {AnalyticsEventName} from './analyticsEvents.types';
import {createEventPayloads} from './payloads/createEventPayloads';
import type {Report} from './reportLater';
import {trackEvent, trackFirebaseEvent, trackScreenEvent} from './transport';

export {replay} from './transport';

const SCREEN_VIEWS: readonly AnalyticsEventName[] = ['screenViewEvent', 'goShowResultScreenViewEvent'];

/** Brings an event to the collectors. One that cannot be delivered is lost without a word. */
export const deliver = async ({name, args, screen, state}: Report) => {
  try {
    const payloads = createEventPayloads(name, args as never, screen, state);
    if (!payloads.snowplow) trackFirebaseEvent(payloads.firebase, state);
    else if (SCREEN_VIEWS.includes(name)) await trackScreenEvent(payloads, state);
    else await trackEvent(payloads, state);
  } catch {
    // The app goes on.
  }
};

import {CONSENT_NAME} from '../common/enums';
import {EnvironmentKey, getEnvironmentValue} from '../common/environment';
import {getStore} from '../core/store/connectedStore';
import type {RootState} from '../core/store/RootState';
import {crashReports} from '../platform/crashReports';
import {firebaseAnalytics} from '../platform/firebaseAnalytics';
import {createSnowplowTracker} from '../platform/snowplow';
import type {SnowplowTracker} from '../platform/snowplow.types';
import {setSnowplowObject} from './analyticsSlice';
import {isGranted} from './consents';
import {SNOWPLOW_EVENT_NAME_TO_VALIDATION_SCHEMA} from './eventNames';
import type {AnalyticsEventPayloads, Payload} from './payloads/payloads.types';
import {transformEventDataToLowercase} from './transformEventDataToLowercase';

// Snowplow gets what happens while the traveller allows statistics. Firebase gets everything that happens
// once it is known what they allow, and collects it or not by itself.

const isConsentKnown = ({deviceInformation}: RootState) => deviceInformation.consent.isFinished;
const mayTrack = ({deviceInformation}: RootState) =>
  isGranted(deviceInformation.consent.data.krContents, CONSENT_NAME.STATISTICS);

const initializeSnowplow = async () => {
  const tracker = await createSnowplowTracker({
    endpoint: getEnvironmentValue(EnvironmentKey.SNOWPLOW_URL) ?? '',
    mayTrack: () => mayTrack(getStore().getState()),
  });
  getStore().dispatch(setSnowplowObject(tracker));
  return tracker;
};

/** Events are handled one after the other, so there is never a second tracker. */
const getSnowplow = async (state: RootState) =>
  mayTrack(state)
    ? (getStore().getState().analytics.objects.snowplow ?? (await initializeSnowplow()))
    : undefined;

const logToFirebase = (payload: Payload) =>
  firebaseAnalytics.logEvent(payload.event, transformEventDataToLowercase(payload));

const send = ({snowplow, firebase}: AnalyticsEventPayloads, tracker?: SnowplowTracker) => {
  try {
    if (snowplow)
      tracker?.track({
        schema: SNOWPLOW_EVENT_NAME_TO_VALIDATION_SCHEMA[snowplow.event],
        data: transformEventDataToLowercase(snowplow),
      });
    logToFirebase(firebase);
  } catch {
    // This one is lost, and no other.
  }
};

/** What happened before it was known what the traveller allows. */
const held = {screenViews: [] as AnalyticsEventPayloads[], events: [] as AnalyticsEventPayloads[]};
let isReplayed = false;
let isWatching = false;

const mayReplay = (state: RootState) => !isReplayed && isConsentKnown(state) && mayTrack(state);

const whenReplayIsAllowed = (act: () => void) => {
  if (isWatching || isReplayed) return;
  isWatching = true;
  const stop = getStore().subscribe(() => {
    if (!mayReplay(getStore().getState())) return;
    stop();
    isWatching = false;
    act();
  });
};

/**
 * Sends what was held, once in the life of the app: as soon as the traveller allows statistics. Until then
 * it asks to be called again.
 */
export const replay = async (callAgain: () => void) => {
  const state = getStore().getState();
  if (!mayReplay(state)) return whenReplayIsAllowed(callAgain);
  const tracker = await getSnowplow(state);
  isReplayed = true;
  for (const payloads of [...held.screenViews.splice(0), ...held.events.splice(0)]) send(payloads, tracker);
};

/** The state is that of the moment of the event. */
type Track = (payloads: AnalyticsEventPayloads, state: RootState) => Promise<void>;

const trackOrHold =
  (list: AnalyticsEventPayloads[]): Track =>
  async (payloads, state) => {
    const tracker = await getSnowplow(state);
    if (isConsentKnown(state)) send(payloads, tracker);
    else if (!isReplayed) list.push(payloads);
  };

export const trackScreenEvent = trackOrHold(held.screenViews);
export const trackEvent = trackOrHold(held.events);

/** Never held: it goes out at once or not at all. */
export const trackFirebaseEvent = (payload: Payload, state: RootState) => {
  if (isConsentKnown(state)) logToFirebase(payload);
};

/** @public For failures that a screen survives. */
export const trackError = (context: string, message: string) => crashReports.report(`${context}: ${message}`);

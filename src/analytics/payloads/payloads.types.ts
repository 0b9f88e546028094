import type {AnalyticsEventName, AnalyticsEvents} from '../analyticsEvents.types';
import type {BasePayloads} from './basePayloads';

export type Payload = Readonly<{event: string; [field: string]: unknown}>;

/** One event as each collector gets it. */
export type AnalyticsEventPayloads = {firebase: Payload; snowplow?: Payload};

/** Turns what a screen reported of an event into what the collectors get. */
export type CreatePayloads<Name extends AnalyticsEventName> = (
  base: BasePayloads,
  ...args: Parameters<AnalyticsEvents[Name]>
) => AnalyticsEventPayloads;

export type PayloadTable = {[Name in AnalyticsEventName]: CreatePayloads<Name>};

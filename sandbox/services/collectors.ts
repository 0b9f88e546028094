import {findFault} from '../eventSchemas';
import {type Ask, json, type Reply, type Route} from '../route';
import {settingsFor} from '../settings';
import type {World} from '../world';

/** An event in its readable form, with why it was refused. */
export type CollectedEvent = {
  event: string;
  fault?: string;
  data: Readonly<Record<string, unknown>>;
  /** What came with it. */
  context?: object;
};

export type Collected = {snowplow: CollectedEvent[]; firebase: CollectedEvent[]};

const keep = (world: World, collector: keyof Collected, events: CollectedEvent[]): Reply => {
  world.collected[collector].push(...events);
  return events.some(({fault}) => fault) ? {status: 422, json: events.map(({fault}) => fault)} : {json: {}};
};

type Described<Data> = {schema: string; data: Data};
type SelfDescribing = Described<Record<string, unknown>>;

/** What a tracker adds by itself is known to every collector. */
const isOfTracker = (schema: string) => schema.startsWith('iglu:com.snowplowanalytics.');

const readSnowplow = (ask: Ask): CollectedEvent[] =>
  (json<Described<{ue_pr: string}[]>>(ask).data ?? []).map(({ue_pr}) => {
    const {schema = '', data}: SelfDescribing = JSON.parse(ue_pr).data;
    const vendor = `iglu:${settingsFor(ask.url.origin).SNOWPLOW_SCHEMA_VENDOR}.`;
    const [, name = schema] = schema.split(vendor)[1]?.match(/^(.+)\/jsonschema\/1-0-0$/) ?? [];
    const fault = isOfTracker(schema) ? undefined : findFault('snowplow', name, data);
    return {event: name.split('/')[1] ?? name, fault, data, context: {schema}};
  });

type FirebaseEvent = {name: string; parameters: Record<string, unknown>};

const readFirebase = (ask: Ask): CollectedEvent[] =>
  (json<FirebaseEvent[]>(ask) as FirebaseEvent[]).map(({name, parameters, ...context}) => ({
    event: name,
    fault: findFault('firebase', name, parameters),
    data: parameters,
    context,
  }));

/** They take what apps tell of their use, and refuse what nobody could make sense of. */
export const collectorRoutes: Route[] = [
  [
    'POST',
    '/collect/snowplow/com.snowplowanalytics.snowplow/tp2',
    (ask, world) => keep(world, 'snowplow', readSnowplow(ask)),
  ],
  ['POST', '/collect/firebase', (ask, world) => keep(world, 'firebase', readFirebase(ask))],
];

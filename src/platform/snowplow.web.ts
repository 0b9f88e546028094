import {createCollector} from './browser/collector';
import type {CreateSnowplowTracker} from './snowplow.types';

const SCHEMAS = 'iglu:com.snowplowanalytics.snowplow';

/** Speaks to the collector as the tracker of a phone does, and leaves out all that it adds by itself. */
export const createSnowplowTracker: CreateSnowplowTracker = async ({endpoint, mayTrack}) => {
  const collect = createCollector(`${endpoint}/com.snowplowanalytics.snowplow/tp2`, data => ({
    schema: `${SCHEMAS}/payload_data/jsonschema/1-0-4`,
    data,
  }));
  return {
    track: event => {
      if (!mayTrack()) return;
      const data = {schema: `${SCHEMAS}/unstruct_event/jsonschema/1-0-0`, data: event};
      collect({e: 'ue', tna: 'korbelund_app', ue_pr: JSON.stringify(data)});
    },
  };
};

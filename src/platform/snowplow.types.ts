/** An event with the address of the schema that a collector checks it against. */
export type SelfDescribingEvent = {schema?: string; data: Readonly<Record<string, unknown>>};

export type SnowplowTracker = {track: (event: SelfDescribingEvent) => void};

type Options = {
  /** The address of the collector. */
  endpoint: string;
  /** Asked before anything leaves, also what the tracker reports of its own accord. */
  mayTrack: () => boolean;
};

/** Makes a tracker, which lives as long as the app. */
export type CreateSnowplowTracker = (options: Options) => Promise<SnowplowTracker>;

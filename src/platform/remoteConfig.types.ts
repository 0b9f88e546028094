/** Values that can be changed for all installed apps at once. */
export type RemoteConfig = {
  /** What a parameter is worth until the service sets it. */
  setDefaults: (values: Record<string, string | number | boolean>) => void;
  /** Asks the service, unless it was asked in the last minute. Fails when there is no answer in time. */
  fetchAndActivate: () => Promise<void>;
  getValueAsNumber: (parameter: string) => number;
  getValueAsBoolean: (parameter: string) => boolean;
};

/** Who vouches for the app, by system. A debug token is one that the service was told to accept. */
type AppCheckConfiguration = {
  android: {provider: 'debug' | 'playIntegrity'; debugToken?: string};
  apple: {provider: 'debug' | 'appAttestWithDeviceCheckFallback'; debugToken?: string};
};

/** Proves to the backend that a request comes from the real app. */
export type AppCheck = {
  initialize: (configuration: AppCheckConfiguration) => Promise<void>;
  getToken: (isFresh: boolean) => Promise<string>;
};

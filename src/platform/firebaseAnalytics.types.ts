type ConsentFlag = 'analytics_storage' | 'ad_storage' | 'ad_user_data' | 'ad_personalization';

export type FirebaseAnalytics = {
  logEvent: (name: string, parameters: Readonly<Record<string, unknown>>) => void;
  /** Nothing is collected until this says so. */
  setAnalyticsCollectionEnabled: (isEnabled: boolean) => Promise<void>;
  /** What may be kept and used of the events. */
  setConsent: (flags: Readonly<Record<ConsentFlag, boolean>>) => Promise<void>;
  setUserProperty: (name: string, value: string) => Promise<void>;
};

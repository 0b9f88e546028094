import type {KeyValueStore} from '../../platform/keyValueStore.types';

enum MMKVType {
  AUTH = 'auth',
  LOCALIZATION = 'localization',
  ONBOARDING = 'onboarding',
  SHOPPING = 'shopping',
  MY_TRIPS = 'myTrips',
  KONTENT_AI = 'kontentAI',
}

enum MMKVValueTypes {
  BOOLEAN,
  NUMBER,
  STRING,
}

const {AUTH, LOCALIZATION, ONBOARDING, SHOPPING, MY_TRIPS, KONTENT_AI} = MMKVType;
const {BOOLEAN, NUMBER, STRING} = MMKVValueTypes;

/** All that survives a restart. Installed apps hold exactly these names, odd spellings included. */
const PERSISTED_VALUES = {
  accessToken: [AUTH, STRING],
  refreshToken: [AUTH, STRING],
  accessTokenExpiresAt: [AUTH, STRING],
  refreshTokenExpiresAt: [AUTH, STRING],
  isGuestUser: [AUTH, BOOLEAN],
  accessTokenWithDeviceId: [AUTH, STRING],
  accessTokenWithDeviceIdExpiresAt: [AUTH, STRING],
  pushNotificationToken: [AUTH, STRING],
  onboardingStatus: [AUTH, BOOLEAN],
  isLocaleSent: [AUTH, BOOLEAN],
  optionalUpdateData: [AUTH, NUMBER],
  location: [AUTH, STRING],
  notification: [AUTH, NUMBER],
  requestedNotificationBefore: [AUTH, BOOLEAN],
  blockedLocationBefore: [AUTH, BOOLEAN],
  cookies: [AUTH, BOOLEAN],
  preferences: [AUTH, BOOLEAN],
  statistics: [AUTH, BOOLEAN],
  marketing: [AUTH, BOOLEAN],
  att: [AUTH, STRING],
  languageCode: [LOCALIZATION, STRING],
  countryCode: [LOCALIZATION, STRING],
  languageTag: [LOCALIZATION, STRING],
  isRTL: [LOCALIZATION, BOOLEAN],
  appDeviceId: [ONBOARDING, STRING],
  krId: [ONBOARDING, STRING],
  session: [SHOPPING, STRING],
  bookingReference: [MY_TRIPS, STRING],
  lastName: [MY_TRIPS, STRING],
  flightDate: [MY_TRIPS, STRING],
  airportsLastSyncDate: [KONTENT_AI, STRING],
} as const;

export type PersistedName = keyof typeof PERSISTED_VALUES;
type Kinds = {[BOOLEAN]: boolean; [NUMBER]: number; [STRING]: string};

/** The values by name; one that is not stored is absent. */
export type PersistedState = {[Name in PersistedName]?: Kinds[(typeof PERSISTED_VALUES)[Name][1]]};

export const getStorageKey = (name: PersistedName) => `${PERSISTED_VALUES[name][0]}_${name}`;

const READS = {[BOOLEAN]: 'getBoolean', [NUMBER]: 'getNumber', [STRING]: 'getString'} as const;

export const readPersisted = (
  store: Pick<KeyValueStore, (typeof READS)[MMKVValueTypes]>,
  name: PersistedName,
) => store[READS[PERSISTED_VALUES[name][1]]](getStorageKey(name));

export const PERSISTED_NAMES = Object.keys(PERSISTED_VALUES) as PersistedName[];

import {settingsFor} from '../sandbox/settings';

type Environment = Readonly<Record<string, string | undefined>>;

/** For builds that travellers never get: they open unpublished texts, and the backend to a phone that is none. */
const ONLY_FOR_TESTS = [
  'KONTENT_AI_PREVIEW_API_KEY',
  'FIREBASE_IOS_DEBUG_TOKEN',
  'FIREBASE_ANDROID_DEBUG_TOKEN',
];

/** In bytes. With a longer one the phone's store does not open. */
const LONGEST_STORE_KEY = 16;

/**
 * What a phone build runs with: the settings of the sandbox, each replaced by a variable of the same name. Its
 * keys are open to all, so a build for travellers has to bring everything itself.
 */
export const getPhoneSettings = (origin: string, given: Environment) => {
  const isForTravellers = given.ENVIRONMENT_TYPE === 'PRODUCTION';
  const defaults: Environment = settingsFor(origin);
  const names = [...new Set([...Object.keys(defaults), ...ONLY_FOR_TESTS])].filter(
    name => !isForTravellers || !ONLY_FOR_TESTS.includes(name),
  );

  const missing = isForTravellers ? names.filter(name => !given[name]) : [];
  if (missing.length) throw new Error(`A production build needs these settings: ${missing.join(', ')}`);
  if (Buffer.byteLength(given.MMKV_ENCRYPTION_KEY ?? '') > LONGEST_STORE_KEY)
    throw new Error(`MMKV_ENCRYPTION_KEY may have ${LONGEST_STORE_KEY} bytes at most`);

  return Object.fromEntries(names.map(name => [name, given[name] ?? defaults[name]]));
};

/*
 * Answers the Firebase modules from the device: its remote configuration goes in, and reported
 * errors come out in handedOver. The configuration is turned into constants once, when the modules
 * are created, and every configuration call resolves to those same constants.
 */
import settings from '../../../firebase.json';
import type {Device} from '../device';
import type {Functions} from './nativeModules';

const CONFIG_CALLS = 'activate fetch fetchAndActivate setConfigSettings setDefaults ensureInitialized';
const PROJECT = {
  appConfig: {name: '[DEFAULT]'},
  options: {apiKey: 'key', appId: '1:1:app:1', projectId: 'played'},
};

/** A project of Firebase that hands out the remote configuration of the sandbox. */
export const firebase = ({remoteConfig, handedOver}: Device): Record<string, Functions> => {
  // Each value is marked as remote: {limit: 5} becomes limit: {value: 5, source: 'remote'}.
  // Changes to remoteConfig after this point are not seen.
  const values = Object.entries(remoteConfig).map(([name, value]) => [name, {value, source: 'remote'}]);
  const constants = {lastFetchStatus: 'success', lastFetchTime: 0, values: Object.fromEntries(values)};
  // Shared by all the names in CONFIG_CALLS, so setDefaults or a fetch succeeds without changing
  // any value.
  const answer = async () => ({result: true, constants});
  return {
    NativeRNFBTurboApp: {
      getConstants: () => ({
        NATIVE_FIREBASE_APPS: [PROJECT],
        FIREBASE_RAW_JSON: JSON.stringify(settings['react-native']),
      }),
    },
    NativeRNFBTurboConfig: {
      getConstants: () => constants,
      ...Object.fromEntries(CONFIG_CALLS.split(' ').map(name => [name, answer])),
    },
    NativeRNFBTurboMessaging: {
      getConstants: () => ({isRegisteredForRemoteNotifications: true}),
      getToken: async () => 'push-token',
      getInitialNotification: async () => null,
    },
    NativeRNFBTurboCrashlytics: {
      recordErrorPromise: async ({message}: {message: string}) => void handedOver.push(message),
    },
    NativeRNFBTurboAppCheck: {getToken: async () => ({token: 'app-check-token'})},
  };
};

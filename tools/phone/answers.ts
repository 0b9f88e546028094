import firebaseSettings from '../../firebase.json';
import type {Clock} from './clock';
import type {Asked, Device} from './device';
import type {Functions} from './nativeModules';
import {INSETS_EVENT, WINDOW} from './views';

type Emit = (event: string, data?: unknown) => void;

const SCALE = 3;
/** In milliseconds. */
const FRAME = 16;
const VERSION = {major: 0, minor: 85, patch: 3, prerelease: null};

/** What the app asks of the phone itself. */
const system = ({system, leave}: Device): Record<string, Functions> => {
  const isAndroid = system === 'android';
  const sizes = {scale: SCALE, fontScale: 1, densityDpi: 440};
  const pixels = {width: WINDOW.width * SCALE, height: WINDOW.height * SCALE, ...sizes};
  const points = {...WINDOW, ...sizes};
  const linking = {
    getInitialURL: async () => null,
    openURL: async (url: string) => leave(url),
    canOpenURL: async () => true,
  };
  return {
    PlatformConstants: {
      getConstants: () => ({
        ...{isTesting: true, reactNativeVersion: VERSION},
        ...(isAndroid
          ? {Version: 35, Release: '15', uiMode: 'normal'}
          : {osVersion: '18.5', interfaceIdiom: 'phone'}),
      }),
    },
    DeviceInfo: {
      getConstants: () => ({
        Dimensions: isAndroid
          ? {windowPhysicalPixels: pixels, screenPhysicalPixels: pixels}
          : {window: points, screen: points},
        isEdgeToEdge: true,
      }),
    },
    SourceCode: {getConstants: () => ({scriptURL: 'file:///app/main.jsbundle'})},
    AppState: {
      getConstants: () => ({initialAppState: 'active'}),
      getCurrentAppState: (tell: (state: object) => void) => tell({app_state: 'active'}),
    },
    IntentAndroid: linking,
    LinkingManager: linking,
    RNCSafeAreaContext: {getConstants: () => ({initialWindowMetrics: INSETS_EVENT})},
    RNLocalize: {
      getLocales: () => [{languageTag: 'en-NL', languageCode: 'en', countryCode: 'NL', isRTL: false}],
      getTimeZone: () => 'Europe/Amsterdam',
    },
    RNDeviceInfo: {
      getConstants: () => ({
        systemName: isAndroid ? 'Android' : 'iOS',
        systemVersion: '15',
        appVersion: '6.6.1',
      }),
      getUniqueId: async () => 'played-phone',
      getUserAgent: async () => 'Phone',
      addListener: () => {},
      removeListeners: () => {},
    },
  };
};

/** Animations that the phone runs by itself: the app hears when they end. */
const animations = (clock: Clock): Functions => {
  const running = new Map<number, (isFinished: boolean) => void>();
  return {
    startAnimatingNode: (
      id: number,
      _: number,
      {iterations, toValue: value, frames}: {iterations?: number; toValue?: number; frames?: number[]},
      tell: (end: object) => void,
    ) => {
      if (iterations === -1) return;
      const end = (finished: boolean) => {
        if (running.delete(id)) tell({finished, value});
      };
      running.set(id, end);
      clock.add(() => end(true), (frames?.length ?? 12) * FRAME);
    },
    stopAnimation: (id: number) => running.get(id)?.(false),
  };
};

export const network = ({isConnected}: Device) => ({
  type: isConnected ? 'wifi' : 'none',
  isConnected,
  isInternetReachable: isConnected,
  details: isConnected ? {isConnectionExpensive: false} : null,
});

const requests = (device: Device, emit: Emit): Functions => {
  let count = 0;
  const send = async (id: number, asked: Asked) => {
    const answer = await device.request(asked).catch(() => undefined);
    if (answer) {
      emit('didReceiveNetworkResponse', [id, answer.status, answer.headers, asked.url]);
      emit('didReceiveNetworkData', [id, answer.body]);
    }
    emit('didCompleteNetworkResponse', [id, answer ? null : 'Network error', false]);
  };
  type Data = {string?: string};
  return {
    sendRequest:
      device.system === 'android'
        ? (method: string, url: string, id: number, headers: [string, string][], data?: Data) =>
            void send(id, {method, url, headers: Object.fromEntries(headers), body: data?.string})
        : ({data, ...asked}: Asked & {data?: Data}, tellId: (id: number) => void) => {
            tellId(++count);
            void send(count, {...asked, body: data?.string});
          },
  };
};

const permissions = ({permissions, leave}: Device): Functions => {
  const ask = async (permission: string) => {
    permissions.set(permission, 'granted');
    return 'granted';
  };
  return {
    check: async (permission: string) => permissions.get(permission) ?? 'denied',
    request: ask,
    checkNotifications: async () => ({status: permissions.get('notifications') ?? 'denied', settings: {}}),
    requestNotifications: async () => ({status: await ask('notifications'), settings: {}}),
    openSettings: async () => leave('settings'),
  };
};

/** The stores of keys and values, which come without a description. */
export const createStores = ({values}: Device) => ({
  getAppGroupDirectory: () => undefined,
  createMMKV: ({id}: {id: string}) => {
    const store = values.get(id) ?? new Map<string, unknown>();
    values.set(id, store);
    const get = (type: string) => (key: string) => {
      const value = store.get(key);
      return typeof value === type ? value : undefined;
    };
    return {
      set: (key: string, value: unknown) => void store.set(key, value),
      getString: get('string'),
      getNumber: get('number'),
      getBoolean: get('boolean'),
      contains: (key: string) => store.has(key),
      remove: (key: string) => store.delete(key),
      getAllKeys: () => [...store.keys()],
      clearAll: () => store.clear(),
    };
  },
});

/** A project of Firebase in which nobody has set anything. */
const firebase = (remoteConfig: object): Record<string, Functions> => {
  const values = Object.entries(remoteConfig).map(([name, value]) => [name, {value, source: 'remote'}]);
  const constants = {lastFetchStatus: 'success', lastFetchTime: 0, values: Object.fromEntries(values)};
  const answer = async () => ({result: true, constants});
  return {
    NativeRNFBTurboApp: {
      getConstants: () => ({
        NATIVE_FIREBASE_APPS: [
          {appConfig: {name: '[DEFAULT]'}, options: {apiKey: 'key', appId: '1:1:app:1', projectId: 'played'}},
        ],
        FIREBASE_RAW_JSON: JSON.stringify(firebaseSettings['react-native']),
      }),
    },
    NativeRNFBTurboConfig: {
      getConstants: () => constants,
      ...Object.fromEntries(
        [
          'activate',
          'fetch',
          'fetchAndActivate',
          'setConfigSettings',
          'setDefaults',
          'ensureInitialized',
        ].map(name => [name, answer]),
      ),
    },
    NativeRNFBTurboMessaging: {
      getConstants: () => ({isAutoInitEnabled: true, isRegisteredForRemoteNotifications: true}),
      getInitialNotification: async () => null,
      getToken: async () => 'push-token',
    },
    NativeRNFBTurboAppCheck: {getToken: async () => ({token: 'app-check-token'})},
  };
};

type Phone = {device: Device; clock: Clock; emit: Emit; remoteConfig: object};

/** What the native modules say that have more to say than nothing. */
export const createAnswers = ({
  device,
  clock,
  emit,
  remoteConfig,
}: Phone): Record<string, Functions | null> => ({
  ...system(device),
  ...firebase(remoteConfig),
  NativeAnimatedModule: animations(clock),
  NativeAnimatedTurboModule: animations(clock),
  RNCNetInfo: {getCurrentState: async () => network(device)},
  RNPermissions: permissions(device),
  Networking: requests(device, emit),
  RNCAsyncStorage: {
    multiGet: (keys: string[], tell: (error: null, found: [string, null][]) => void) =>
      tell(
        null,
        keys.map(key => [key, null]),
      ),
    multiSet: (_: unknown, tell: (error: null) => void) => tell(null),
    multiRemove: (_: unknown, tell: (error: null) => void) => tell(null),
  },
  RNCWebViewModule: {
    shouldStartLoadWithLockIdentifier: (isAllowed: boolean, load: number) => {
      if (isAllowed) device.allowedLoads.add(load);
    },
  },
  NativeWalletManager: {
    canAddPasses: async () => true,
    addPassFromUrl: async (url: string) => {
      device.leave(`wallet ${url}`);
      return true;
    },
  },
});

import nitro from 'react-native-nitro-modules/package.json';
import {createAnswers, createStores, network} from './answers';
import {createClock, setClock} from './clock';
import type {Device} from './device';
import {createEngine} from './engine';
import {createExpo} from './expoModules';
import {carryOver, createNativeModules, type Report} from './nativeModules';
import {createViews} from './views';

type Start = {
  device: Device;
  bundle: string;
  manifest: object;
  remoteConfig: object;
  /** Hears of whatever must not happen, with the screen on which it did. */
  onFault: (screen: string, fault: string) => void;
  /** Gets the name of each screen. */
  opened: Set<string>;
};

/** Errors that are written there come as exceptions too. */
const WARNING = 2;

/** Starts the app on a phone, and ends with it. */
export const startPhone = ({device, bundle, manifest, remoteConfig, onFault, opened}: Start) => {
  const {realm, run} = createEngine();
  const clock = createClock();
  const carry = carryOver(realm);
  const callable: Record<string, () => Record<string, (...args: unknown[]) => void>> = {};
  const emit = (event: string, data?: unknown) =>
    clock.add(() => callable.RCTDeviceEventEmitter?.().emit?.(event, carry(data)));

  const report: Report = fault => onFault(views.getScreen(), fault);
  const handleException = (error: unknown, isFatal: boolean) => {
    const {message, stack = ''} = error as Error;
    report(
      `${isFatal ? 'The app ends' : 'An error'}: ${message}\n${stack.split('\n').slice(0, 12).join('\n')}`,
    );
    return true;
  };

  /** An error that nothing in the app catches ends it. */
  const attempt = (work: () => unknown) => {
    try {
      return work();
    } catch (error) {
      return handleException(error, true);
    }
  };

  setClock({realm, run}, clock);
  const views = createViews({realm, clock, report, attempt, opened});
  const modules = createNativeModules(
    {system: device.system, realm, clock, report},
    {
      ...createAnswers({device, clock, emit, remoteConfig}),
      NitroModules: {
        install: () => {
          realm.NitroModulesProxy = {version: nitro.version, createHybridObject: () => createStores(device)};
        },
      },
    },
  );
  /** Modules in C++ talk with the engine itself. */
  const engineModules: Record<string, object> = {
    NativeReactNativeFeatureFlagsCxx: {},
    NativeMicrotasksCxx: {queueMicrotask: (work: () => void) => queueMicrotask(() => attempt(work))},
    NativeIdleCallbacksCxx: {
      requestIdleCallback: (work: (deadline: object) => void) =>
        clock.add(() => work({didTimeout: false, timeRemaining: () => 50})),
      cancelIdleCallback: clock.clear,
    },
    NativeDOMCxx: {linkRootNode: () => null, ...views.manager},
  };
  const getModule = (name: string) => (name.endsWith('Cxx') ? engineModules[name] : modules(name));
  Object.assign(realm, {
    process: {env: {}},
    TextEncoder,
    HermesInternal: {hasPromise: () => true, useEngineQueue: () => true, getRuntimeProperties: () => ({})},
    RN$Bridgeless: true,
    RN$registerCallableModule: (name: string, get: (typeof callable)[string]) => {
      callable[name] = get;
    },
    RN$handleException: handleException,
    nativeLoggingHook: (message: string, level: number) => {
      if (level === WARNING) report(message);
    },
    __nativeComponentRegistry__hasComponent: () => true,
    __turboModuleProxy: getModule,
    nativeModuleProxy: new Proxy({}, {get: (_, name) => getModule(String(name)) ?? undefined}),
    expo: createExpo(realm, device, manifest),
  });

  run(bundle, `${device.system}.js`);
  const registry = realm.RN$AppRegistry as {runApplication: (name: string, options: object) => void};
  registry.runApplication('Korbelund', {rootTag: 1, initialProps: {}, fabric: true});

  /** Lets promises go on until every request has its answer. */
  const settle = async () => {
    do await new Promise(resolve => setImmediate(resolve));
    while (device.isAsking());
  };
  return {
    ...views,
    emit,
    /** Lets the time pass that somebody waits, and all happen that happens meanwhile. */
    pass: async (milliseconds: number) => {
      const end = clock.now() + milliseconds;
      let isGoingOn = true;
      while (isGoingOn) {
        await settle();
        isGoingOn = Boolean(attempt(() => clock.runNext(end)));
      }
    },
    setConnected: (isConnected: boolean) => {
      device.isConnected = isConnected;
      emit('netInfo.networkStatusDidChange', network(device));
    },
  };
};

export type Phone = ReturnType<typeof startPhone>;

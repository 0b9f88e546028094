/*
 * Runs the app's bundle in an engine of its own, with a clock, views and native modules that are
 * played. All globals are put into the engine before the bundle runs, because it reads them while
 * loading. Afterwards the caller drives the app with pass: timers, callbacks and events wait on
 * the clock and run there, and whatever goes wrong reaches onFault with the name of the open
 * screen.
 */
import config from '../../app.config';
import {createClock, setClock} from './clock';
import type {Device} from './device';
import {createEngine} from './engine';
import {animations} from './modules/animations';
import {carryOver} from './modules/carryOver';
import {createExpo} from './modules/expo';
import {firebase} from './modules/firebase';
import {keyValueStores} from './modules/keyValueStores';
import {createNativeModules} from './modules/nativeModules';
import {describeNetwork, network} from './modules/network';
import {system} from './modules/system';
import {getOpenScreens} from './screens';
import {createViews} from './views';

/** Of those that the app writes. Errors come as exceptions as well. */
const WARNING = 2;
const STACK_LINES = 8;

type Start = {
  device: Device;
  /** The file with all of the app, and what it holds. */
  bundle: {file: string; code: string};
  /** Hears of whatever must not happen, with the screen on which it did. */
  onFault: (fault: string, screen: string) => void;
  /**
   * Called when the app asks to be reloaded. Starting it again is left to the caller.
   */
  onRestart: () => void;
};

/** Starts the app on a phone. */
export const startPhone = ({device, bundle, onFault, onRestart}: Start) => {
  const {realm, run} = createEngine();
  const clock = createClock();
  const carry = carryOver(realm);

  // Refers to views, which is created further down, so it must not be called before that.
  const getScreens = () => getOpenScreens(views.getViews());
  const report = (fault: string) => onFault(fault, getScreens().at(-1) ?? 'the first page');
  const reportError = (error: Error, isFatal: boolean) => {
    // Keeps just the lines that lie in the app's bundle, and at most eight of them.
    const stack = error.stack?.split('\n').filter(line => line.includes(bundle.file)) ?? [];
    const fault = `${isFatal ? 'The app ends' : 'An error'}: ${error.message}`;
    report([fault, ...stack.slice(0, STACK_LINES)].join('\n'));
    // Being truthy, this also keeps the loop in pass going after a callback has thrown.
    return true;
  };
  /** An error that nothing in the app catches ends it. */
  const attempt = (work: () => unknown) => {
    try {
      return work();
    } catch (error) {
      return reportError(error as Error, true);
    }
  };

  // Filled by the app while it loads. The functions that give the modules are kept and called at
  // each event.
  const callable: Record<string, () => Record<string, (...args: unknown[]) => void>> = {};
  // The receiver is looked up when the event is due, not when it is emitted. If the app has
  // registered none by then, the event is lost.
  const emit = (event: string, data?: unknown, delay?: number) =>
    clock.add(() => callable.RCTDeviceEventEmitter?.().emit?.(event, carry(data)), delay);

  setClock({realm, run}, clock);
  const views = createViews({system: device.system, realm, clock, report, attempt});
  const modules = createNativeModules(
    {device, realm, clock, report},
    {
      ...system(device, clock),
      ...animations(clock),
      ...network(device, emit),
      ...firebase(device),
      ...keyValueStores(device, realm),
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
  // Names ending in Cxx are looked up in engineModules alone, so one that is not listed there is
  // undefined.
  const getModule = (name: string) => (name.endsWith('Cxx') ? engineModules[name] : modules(name));
  Object.assign(realm, {
    process: {env: {}},
    ...{TextEncoder, atob, btoa},
    HermesInternal: {hasPromise: () => true},
    RN$Bridgeless: true,
    RN$registerCallableModule: (name: string, get: (typeof callable)[string]) => {
      callable[name] = get;
    },
    RN$handleException: reportError,
    nativeLoggingHook: (message: string, level: number) => {
      if (level === WARNING) report(message);
    },
    __turboModuleProxy: getModule,
    nativeModuleProxy: new Proxy({}, {get: (_, name) => getModule(String(name))}),
    expo: createExpo({realm, device, manifest: config, onRestart}),
  });

  run(bundle.code, bundle.file);
  // Exists just after the bundle has run, since the bundle itself sets it.
  const registry = realm.RN$AppRegistry as {runApplication: (name: string, options: object) => void};
  registry.runApplication(config.name, {rootTag: 1, initialProps: {}, fabric: true});

  /** Lets promises go on until every request has its answer. */
  const settle = async () => {
    // Gives way at least once, so that promises already resolved can go on even without a request.
    do await new Promise(resolve => setImmediate(resolve));
    while (device.isAsking());
  };
  return {
    ...views,
    getScreens,
    report,
    emit,
    /** Lets time pass, with all that happens meanwhile. */
    pass: async (milliseconds: number) => {
      // The end is fixed at the start. Promises settle before each timer, because they may add
      // timers that are due before it, and once more before the loop finds nothing left to run.
      const end = clock.now() + milliseconds;
      do await settle();
      while (attempt(() => clock.runNext(end)));
    },
    connect: (isConnected: boolean) => {
      // Must be set before the event, as describeNetwork reads it. The app hears of the change
      // when time passes next.
      device.isConnected = isConnected;
      emit('netInfo.networkStatusDidChange', describeNetwork(device));
    },
  };
};

export type Phone = ReturnType<typeof startPhone>;

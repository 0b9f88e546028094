/*
 * Answers for the phone itself: version, screen size, state, language, permissions, links and
 * wallet passes. Constants are fixed or depend on the system, while permissions, opened addresses
 * and allowed page loads are written to collections of the device, where the caller can read them.
 */
import {dependencies} from '../../../package.json';
import type {Clock} from '../clock';
import type {Device} from '../device';
import {INSETS_EVENT, WINDOW} from '../views';
import type {Functions} from './nativeModules';

/**
 * Needs an exact version: "1.2.3" gives 1, 2 and 3, while a leading caret would make the major
 * part NaN.
 */
const [major, minor, patch] = dependencies['react-native'].split('.').map(Number);
const SCALE = 3;
const SIZES = {scale: SCALE, fontScale: 1};
const POINTS = {...WINDOW, ...SIZES};
/** Android asks for the exact position only together with the rough one, and many grant no more than that. */
const REFUSED = 'android.permission.ACCESS_FINE_LOCATION';
/** How long it is busy with the start of an app, in milliseconds. */
const BUSY = 500;
/**
 * Sizes for Android are in pixels, those for an iPhone in points: 100 points are 300 pixels here.
 */
const PIXELS = {width: WINDOW.width * SCALE, height: WINDOW.height * SCALE, ...SIZES};

/** The phone itself, and what its owner allows. */
export const system = (device: Device, clock: Clock): Record<string, Functions> => {
  const {system, permissions, handedOver, allowedLoads} = device;
  const isAndroid = system === 'android';
  // A permission that was not set beforehand counts as denied.
  const check = async (permission: string) => permissions.get(permission) ?? 'denied';
  // Grants whatever is asked, except the exact position, which keeps the state it had. Asking
  // through check afterwards returns that state in both cases.
  const allow = async (permission: string) => {
    if (permission !== REFUSED) permissions.set(permission, 'granted');
    return check(permission);
  };
  // Turns an answer for one name into one for a list, as a record by name: asking for ['a', 'b']
  // gives {a: 'granted', b: 'denied'} if just a is granted.
  const forAll = (answer: typeof check) => async (names: string[]) =>
    Object.fromEntries(await Promise.all(names.map(async name => [name, await answer(name)])));
  // Nothing is opened. The address is kept for the caller to look at, and the app hears that it
  // worked.
  const handOver = async (address: string) => {
    handedOver.push(address);
    return true;
  };
  // Serves both systems' module names. The first address comes after 500 milliseconds of the
  // clock, so time must pass before the app learns what opened it.
  const linking = {
    getInitialURL: () => new Promise(resolve => clock.add(() => resolve(device.openedBy), BUSY)),
    openURL: handOver,
  };
  return {
    PlatformConstants: {
      getConstants: () => ({
        ...{reactNativeVersion: {major, minor, patch}, isTesting: true},
        ...(isAndroid ? {Version: 35, uiMode: 'normal'} : {osVersion: '18.5', interfaceIdiom: 'phone'}),
      }),
    },
    DeviceInfo: {
      getConstants: () => ({
        Dimensions: isAndroid
          ? {windowPhysicalPixels: PIXELS, screenPhysicalPixels: PIXELS}
          : {window: POINTS, screen: POINTS},
      }),
    },
    SourceCode: {getConstants: () => ({scriptURL: 'file:///app/main.jsbundle'})},
    AppState: {
      getConstants: () => ({initialAppState: 'active'}),
      // Answers through a callback and not by its return value.
      getCurrentAppState: (tell: (state: object) => void) => tell({app_state: 'active'}),
    },
    IntentAndroid: linking,
    LinkingManager: linking,
    RNCSafeAreaContext: {getConstants: () => ({initialWindowMetrics: INSETS_EVENT})},
    RNLocalize: {
      getLocales: () => [{languageTag: 'en-NL', languageCode: 'en', countryCode: 'NL', isRTL: false}],
      getTimeZone: () => 'Europe/Amsterdam',
    },
    RNPermissions: {
      check,
      request: allow,
      checkMultiple: forAll(check),
      requestMultiple: forAll(allow),
      checkNotifications: async () => ({status: await check('notifications'), settings: {}}),
      requestNotifications: async () => ({status: await allow('notifications'), settings: {}}),
    },
    // This one comes without a description.
    RNDeviceInfo: {
      getUniqueId: async () => 'played-phone',
      getUserAgent: async () => 'Phone',
      addListener: () => {},
      removeListeners: () => {},
    },
    NativeWalletManager: {canAddPasses: async () => true, addPassFromUrl: handOver},
    RNCWebViewModule: {
      shouldStartLoadWithLockIdentifier: (isAllowed: boolean, load: number) => {
        // Just allowed loads are noted, so a refused one can be told by its absence.
        if (isAllowed) allowedLoads.add(load);
      },
    },
  };
};

import type {PlayedDevice} from '../src/platform/browser/playedDevice';
import type {Booking} from './bookings';
import {createDemo} from './demoBookings';
import type {Transaction} from './payment/transactions';
import {createPeople, type Person} from './people';
import type {Collected} from './services/collectors';
import type {InstalledApp} from './services/deviceInformation';
import type {Feedback} from './services/feedback';
import type {KeptPass, SharedFile} from './services/keptPasses';
import type {Stock} from './shopping/products';
import type {Session} from './shopping/sessions';
import {TOKEN_LIFETIMES, type TokenKind} from './tokens';

/**
 * The whole state of the airline, in memory. Every service answers from it, so what one of them changes
 * all others know. Dates are relative to the moment of seeding.
 */
export type World = {
  /** Added to the time of this machine, in milliseconds. */
  clockOffset: number;
  /** In a browser the phone is a setting, so that each of its branches can be walked. */
  device: PlayedDevice;
  people: Person[];
  bookings: Booking[];
  /** Whose next flight the app shows on home; empty for the first to leave. */
  bookingOnHome: string;
  stock: Stock;
  /** Bookings that are open for changes. */
  sessions: Session[];
  openedSessions: number;
  /** Payments of something, the finished ones too. */
  transactions: Transaction[];
  /** In seconds, by kind. */
  tokenLifetimes: Record<TokenKind, number>;
  issuedTokens: number;
  /** The numbers of the codes that have been traded for tokens. */
  usedCodes: number[];
  /** Whether device and booking tokens are given only to an app that proves to be the real one. */
  isAttestationRequired: boolean;
  /** By the id that an app got when it was enrolled. */
  installedApps: Record<string, InstalledApp>;
  /** The verdict on the version of the app. */
  updateAction: 'NoUpdate' | 'OptionalUpdate' | 'ForcedUpdate';
  /** By the names of the remote configuration; durations in seconds. */
  remoteConfig: Record<string, string | number | boolean>;
  /** Codenames of items and elements that the CMS leaves out, as if the editors had taken them away. */
  withheldContent: string[];
  /** What travellers wrote into the feedback form. */
  feedback: Feedback[];
  /** Answers that a tester set for the next requests to a path. */
  nextAnswers: NextAnswer[];
  requests: ReceivedRequest[];
  /** What the app handed over to the phone. */
  wallet: KeptPass[];
  sharedFiles: SharedFile[];
  /** What the open apps told of their use, in the order in which it arrived. */
  collected: Collected;
};

export type NextAnswer = {
  /** Matches every address that contains it. */
  path: string;
  /** Unless it contains this too, or one of these. */
  except?: string | string[];
  method?: string;
  /** Only for calls that carry this kind of token. */
  tokenKind?: TokenKind;
  /** Without a status the route itself answers, after the delay. */
  status?: number;
  /** The route does its work all the same, and nobody hears of it. */
  isDone?: boolean;
  json?: unknown;
  /** A page in place of data, as of a Wi-Fi that waits for a log-in. */
  html?: string;
  headers?: Record<string, string>;
  delay?: number;
  /** How many requests get it; without a count all do. */
  count?: number;
};

/** Never a token, a code or a key: only what kind of token came along. */
export type ReceivedRequest = {method: string; path: string; tokenKind?: TokenKind; status: number};

export const createWorld = (clockOffset = 0): World => ({
  clockOffset,
  device: {
    platform: 'ios',
    apiLevel: 35,
    uniqueId: 'sandbox-phone',
    isConnected: true,
    hasWallet: true,
    preferredLocales: [],
    locationPermission: 'granted',
    trackingPermission: 'denied',
    notificationPermission: 'denied',
    permissionAnswer: 'granted',
    position: {latitude: 52.31, longitude: 4.76},
  },
  people: createPeople(),
  ...createDemo(Date.now() + clockOffset),
  bookingOnHome: '',
  sessions: [],
  openedSessions: 0,
  tokenLifetimes: {...TOKEN_LIFETIMES},
  issuedTokens: 0,
  usedCodes: [],
  isAttestationRequired: false,
  installedApps: {},
  updateAction: 'NoUpdate',
  remoteConfig: {
    maintenance_mode: false,
    flight_recommender_enabled: true,
    recent_searches_enabled: true,
    kontentai_cache_duration: 300,
    kontentai_cache_enabled: false,
    fairlyne_enabled: true,
    go_show_enabled: true,
    lounge_access_enabled: true,
    kontentai_airports_cache_duration: 604_800,
  },
  withheldContent: [],
  feedback: [],
  nextAnswers: [],
  requests: [],
  wallet: [],
  sharedFiles: [],
  collected: {snowplow: [], firebase: []},
});

export const now = (world: World) => Date.now() + world.clockOffset;

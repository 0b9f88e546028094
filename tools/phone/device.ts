import type {System} from './nativeModules';

export type Asked = {method: string; url: string; headers?: Record<string, string>; body?: string};
export type Answered = {status: number; headers: Record<string, string>; body: string};

type Request = (asked: Asked) => Promise<Answered>;

/** What a phone keeps when the app ends, and what lies around the app. */
export type Device = {
  system: System;
  files: Map<string, string>;
  /** Of the key-value stores, by their names. */
  values: Map<string, Map<string, unknown>>;
  /** By the name of the database: rows of the one table that the app has. */
  rows: Map<string, unknown[][]>;
  permissions: Map<string, string>;
  isConnected: boolean;
  /** The numbers of the pages that a web view may open. */
  allowedLoads: Set<number>;
  request: Request;
  /** Whether a request has no answer yet. */
  isAsking: () => boolean;
  /** Where the app has led out of itself. */
  outside: string[];
  leave: (to: string) => void;
};

export const createDevice = (system: System, request: Request): Device => {
  const outside: string[] = [];
  let open = 0;
  return {
    system,
    files: new Map(),
    values: new Map(),
    rows: new Map(),
    permissions: new Map(),
    isConnected: true,
    allowedLoads: new Set(),
    request: async asked => {
      open += 1;
      return request(asked).finally(() => {
        open -= 1;
      });
    },
    isAsking: () => open > 0,
    outside,
    leave: to => void outside.push(to),
  };
};

import {askPhoneService} from './browser/phoneService';
import type {RemoteConfig} from './remoteConfig.types';

const MAX_AGE = 60_000;

let defaults: Record<string, unknown> = {};
let fetched: Record<string, unknown> = {};
let fetchedAt = Number.NEGATIVE_INFINITY;

const getValue = (parameter: string) => fetched[parameter] ?? defaults[parameter];

export const remoteConfig: RemoteConfig = {
  setDefaults: values => {
    defaults = values;
  },
  fetchAndActivate: async () => {
    if (Date.now() - fetchedAt < MAX_AGE) return;
    fetched = await askPhoneService('remote-config');
    fetchedAt = Date.now();
  },
  getValueAsNumber: parameter => Number(getValue(parameter)),
  getValueAsBoolean: parameter => getValue(parameter) === true,
};

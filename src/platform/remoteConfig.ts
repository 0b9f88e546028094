import {fetchAndActivate, getRemoteConfig, getValue} from '@react-native-firebase/remote-config';
import type {RemoteConfig} from './remoteConfig.types';

export const remoteConfig: RemoteConfig = {
  setDefaults: values => {
    getRemoteConfig().defaultConfig = values;
  },
  fetchAndActivate: async () => {
    const client = getRemoteConfig();
    // The app starts only after the answer, and the client's own limit is a minute.
    client.settings = {minimumFetchIntervalMillis: 60_000, fetchTimeoutMillis: 10_000};
    await fetchAndActivate(client);
  },
  getValueAsNumber: parameter => getValue(getRemoteConfig(), parameter).asNumber(),
  getValueAsBoolean: parameter => getValue(getRemoteConfig(), parameter).asBoolean(),
};

import {createSlice} from '@reduxjs/toolkit';
import {remoteConfig} from '../../platform/remoteConfig';
import {createAppAsyncThunk} from './createAppAsyncThunk';
import type {Loadable} from './loadable';
import {SLICE_NAME} from './sliceNames';

export const RemoteConfigKeys = {
  MAINTENANCE_MODE: 'maintenance_mode',
  FLIGHT_RECOMMENDER_ENABLED: 'flight_recommender_enabled',
  RECENT_SEARCHES_ENABLED: 'recent_searches_enabled',
  KONTENTAI_CACHE_DURATION: 'kontentai_cache_duration',
  KONTENTAI_CACHE_ENABLED: 'kontentai_cache_enabled',
  FAIRLYNE_ENABLED: 'fairlyne_enabled',
  GO_SHOW_ENABLED: 'go_show_enabled',
  LOUNGE_ACCESS_ENABLED: 'lounge_access_enabled',
  KONTENT_AI_AIRPORTS_CACHE_DURATION: 'kontentai_airports_cache_duration',
} as const;

/** Durations are in milliseconds; the service has them in seconds. */
export type RemoteConfigData = {
  maintenanceMode: boolean;
  recommendedFlightsEnabled: boolean;
  recentSearchesEnabled: boolean;
  kontentaiCacheDuration: number;
  kontentaiCacheEnabled: boolean;
  fairlyneEnabled: boolean;
  goShowEnabled: boolean;
  loungeAccessEnabled: boolean;
  kontentaiAirportsCacheDuration: number;
};

const DEFAULTS: RemoteConfigData = {
  maintenanceMode: false,
  recommendedFlightsEnabled: true,
  recentSearchesEnabled: true,
  kontentaiCacheDuration: 300_000,
  kontentaiCacheEnabled: false,
  fairlyneEnabled: true,
  goShowEnabled: true,
  loungeAccessEnabled: true,
  kontentaiAirportsCacheDuration: 604_800_000,
};

/** `isRemoteConfigFetched` also after a failure: the start waits for an answer, not for success. */
export type RemoteConfigState = Loadable<RemoteConfigData> & {isRemoteConfigFetched: boolean};

export const INITIAL_STATE_REMOTE_CONFIG_SLICE: RemoteConfigState = {
  data: DEFAULTS,
  isLoading: false,
  error: undefined,
  isRemoteConfigFetched: false,
};

const toServiceValues = (data: RemoteConfigData) => ({
  [RemoteConfigKeys.MAINTENANCE_MODE]: data.maintenanceMode,
  [RemoteConfigKeys.FLIGHT_RECOMMENDER_ENABLED]: data.recommendedFlightsEnabled,
  [RemoteConfigKeys.RECENT_SEARCHES_ENABLED]: data.recentSearchesEnabled,
  [RemoteConfigKeys.KONTENTAI_CACHE_DURATION]: data.kontentaiCacheDuration / 1000,
  [RemoteConfigKeys.KONTENTAI_CACHE_ENABLED]: data.kontentaiCacheEnabled,
  [RemoteConfigKeys.FAIRLYNE_ENABLED]: data.fairlyneEnabled,
  [RemoteConfigKeys.GO_SHOW_ENABLED]: data.goShowEnabled,
  [RemoteConfigKeys.LOUNGE_ACCESS_ENABLED]: data.loungeAccessEnabled,
  [RemoteConfigKeys.KONTENT_AI_AIRPORTS_CACHE_DURATION]: data.kontentaiAirportsCacheDuration / 1000,
});

export const getAllRemoteConfigs = createAppAsyncThunk(
  `${SLICE_NAME.REMOTE_CONFIG}/getAllRemoteConfigs`,
  async (_: undefined): Promise<RemoteConfigData> => {
    remoteConfig.setDefaults(toServiceValues(DEFAULTS));
    await remoteConfig.fetchAndActivate();
    const isOn = remoteConfig.getValueAsBoolean;
    const toMilliseconds = (parameter: string) => remoteConfig.getValueAsNumber(parameter) * 1000;
    return {
      maintenanceMode: isOn(RemoteConfigKeys.MAINTENANCE_MODE),
      recommendedFlightsEnabled: isOn(RemoteConfigKeys.FLIGHT_RECOMMENDER_ENABLED),
      recentSearchesEnabled: isOn(RemoteConfigKeys.RECENT_SEARCHES_ENABLED),
      kontentaiCacheDuration: toMilliseconds(RemoteConfigKeys.KONTENTAI_CACHE_DURATION),
      kontentaiCacheEnabled: isOn(RemoteConfigKeys.KONTENTAI_CACHE_ENABLED),
      fairlyneEnabled: isOn(RemoteConfigKeys.FAIRLYNE_ENABLED),
      goShowEnabled: isOn(RemoteConfigKeys.GO_SHOW_ENABLED),
      loungeAccessEnabled: isOn(RemoteConfigKeys.LOUNGE_ACCESS_ENABLED),
      kontentaiAirportsCacheDuration: toMilliseconds(RemoteConfigKeys.KONTENT_AI_AIRPORTS_CACHE_DURATION),
    };
  },
);

export const remoteConfigSlice = createSlice({
  name: SLICE_NAME.REMOTE_CONFIG,
  initialState: INITIAL_STATE_REMOTE_CONFIG_SLICE,
  reducers: {},
  extraReducers: builder => {
    builder
      .addCase(getAllRemoteConfigs.pending, state => {
        state.isLoading = true;
      })
      .addCase(getAllRemoteConfigs.fulfilled, (_, {payload}) => ({
        ...INITIAL_STATE_REMOTE_CONFIG_SLICE,
        data: payload,
        isRemoteConfigFetched: true,
      }))
      .addCase(getAllRemoteConfigs.rejected, () => ({
        ...INITIAL_STATE_REMOTE_CONFIG_SLICE,
        isRemoteConfigFetched: true,
      }));
  },
});

export default remoteConfigSlice.reducer;

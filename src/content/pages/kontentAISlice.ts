import {createSlice, freeze} from '@reduxjs/toolkit';
import {failed, type Loadable, loaded, loading} from '../../core/store/loadable';
import {SLICE_NAME} from '../../core/store/sliceNames';
import {
  getMaintenanceData,
  getUpdateAppVersionData,
  INITIAL_MAINTENANCE_DTO,
  INITIAL_UPDATE_APP_VERSION_DTO,
} from './appStatus';
import {getBottomNavigationBarData, INITIAL_BOTTOM_NAVIGATION_BAR_DTO} from './bottomNavigationBar';
import type {ContentOperation} from './contentOperation';
import {
  getDisruptionBannersAccessibilityLabelsData,
  getGeneralLabelsData,
  INITIAL_DISRUPTION_BANNERS_ACCESSIBILITY_LABELS_DTO,
  INITIAL_GENERAL_LABELS_DTO,
} from './generalLabels';
import {getRouteDetails, resetRouteDetails} from './getRouteDetails';
import {
  getLanguagesAndRegionsPageData,
  getSupportedLanguagesAndRegions,
  INITIAL_LANGUAGES_AND_REGIONS_PAGE_DTO,
} from './languagesAndRegions';
import {getMorePageData, INITIAL_MORE_PAGE_DTO} from './morePage';
import type {RouteDetailsMap} from './routeDetails';
import {getTokenErrorsData, INITIAL_TOKEN_ERRORS_DTO} from './tokenErrors';

const content = <Data, Argument>(initial: Data, ...operations: ContentOperation<Data, Argument>[]) => ({
  initial,
  operations,
});

/** What each key starts with, and the operations that fill it. */
const CONTENT = {
  bottomNavigationBar: content(INITIAL_BOTTOM_NAVIGATION_BAR_DTO, getBottomNavigationBarData),
  languagesAndRegionsPage: content(INITIAL_LANGUAGES_AND_REGIONS_PAGE_DTO, getLanguagesAndRegionsPageData),
  routeDetails: content<RouteDetailsMap, unknown>({}),
  supportedLanguagesAndRegions: content([], getSupportedLanguagesAndRegions),
  morePage: content(INITIAL_MORE_PAGE_DTO, getMorePageData),
  updateAppVersion: content(INITIAL_UPDATE_APP_VERSION_DTO, getUpdateAppVersionData),
  maintenance: content(INITIAL_MAINTENANCE_DTO, getMaintenanceData),
  generalLabels: content(INITIAL_GENERAL_LABELS_DTO, getGeneralLabelsData),
  disruptionBannersAccessibilityLabels: content(
    INITIAL_DISRUPTION_BANNERS_ACCESSIBILITY_LABELS_DTO,
    getDisruptionBannersAccessibilityLabelsData,
  ),
  tokenErrors: content(INITIAL_TOKEN_ERRORS_DTO, getTokenErrorsData),
};

type Content = typeof CONTENT;
type Key = keyof Content;
export type KontentAIState = {[Name in Key]: Loadable<Content[Name]['initial'], string>};

const KEYS = Object.keys(CONTENT) as Key[];

/** Each starts with the default record itself: so a page can tell that nothing was loaded yet. */
export const INITIAL_STATE_KONTENT_AI_SLICE = freeze(
  Object.fromEntries(
    KEYS.map(key => [key, {data: CONTENT[key].initial, isLoading: false, error: undefined}]),
  ) as KontentAIState,
  true,
);

export const kontentAISlice = createSlice({
  name: SLICE_NAME.KONTENT_AI,
  initialState: INITIAL_STATE_KONTENT_AI_SLICE,
  reducers: {},
  extraReducers: builder => {
    builder
      .addCase(resetRouteDetails, ({routeDetails}) => {
        routeDetails.data = {};
      })
      .addCase(getRouteDetails.pending, ({routeDetails}) => loading(routeDetails))
      .addCase(getRouteDetails.fulfilled, ({routeDetails}, {payload}) => {
        // Other runs may have found more meanwhile.
        Object.assign(routeDetails.data, payload);
        routeDetails.isLoading = false;
      })
      .addCase(getRouteDetails.rejected, ({routeDetails}, action) => failed(routeDetails, action));
    for (const key of KEYS)
      for (const {pending, fulfilled, rejected} of CONTENT[key].operations)
        builder
          .addCase(pending, state => loading(state[key]))
          .addCase(fulfilled, (state, action) => loaded<unknown>(state[key], action))
          .addCase(rejected, (state, action) => failed(state[key], action));
  },
});

export default kontentAISlice.reducer;

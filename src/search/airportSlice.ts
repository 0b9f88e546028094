/*
 * Keeps the airports and their destinations in the store, filled by two thunks that ask the
 * service. One brings the list of airports, after a nearby list where there is a `locationUrl` but
 * no `posUrl`; the other adds the routes of one departure airport to that list. Both end in the
 * same `airports` record, so each returns a complete map and not just its own part. The first also
 * dispatches the slice's plain actions on its way. A failure of either goes through `lose`, which
 * swaps the map for what remains.
 */
import {createSlice, type PayloadAction} from '@reduxjs/toolkit';
import {EnvironmentKey, getEnvironmentValue} from '../common/environment';
import {HTTPCodes, HTTPContentTypes, HTTPHeaders} from '../core/net/httpConstants';
import {httpService} from '../core/net/httpService';
import {createAppAsyncThunk} from '../core/store/createAppAsyncThunk';
import {type Loadable, loaded, loading} from '../core/store/loadable';
import {SLICE_NAME} from '../core/store/sliceNames';
import {CARRIERS, getRoutesURL, handleAirportsURL} from './airportAddresses';
import {AirportQueryStatus} from './airportQuery';
import {
  type AirportApi,
  type AirportMap,
  convertAirportApiToDTO,
  convertRouteApiToDTO,
  type RouteApi,
  removeRouteDtoFromAirport,
} from './convertAirports';

/** Both operations share the flag and the error. */
type AirportState = {
  /**
   * `nearbyData` and `airportQueryStatus` are outside what `lose` touches, so they outlive a
   * failed request.
   */
  airports: Loadable<AirportMap> & {nearbyData: AirportMap; airportQueryStatus: AirportQueryStatus};
};

export const INITIAL_STATE_AIRPORT_SLICE: AirportState = {
  airports: {data: {}, nearbyData: {}, isLoading: false, airportQueryStatus: AirportQueryStatus.DEFAULT},
};

const REQUEST = {
  headers: {[HTTPHeaders.CONTENT_TYPE]: HTTPContentTypes.APPLICATION_FORM_URLENCODED},
  isApplyTokenResetLogic: true,
};

const getBaseUrl = () => getEnvironmentValue(EnvironmentKey.SHARED_API_BASE_URL) ?? '';

export const getAirportsFromApi = createAppAsyncThunk<AirportMap, void>(
  `${SLICE_NAME.AIRPORT}/getAirportsFromApi`,
  async (_, {getState, dispatch, rejectWithValue}) => {
    // One snapshot serves both requests. `localization` is compared by identity later, so a
    // replaced object counts as a change while a request is out, and the answer is dropped.
    const {localization, location, kontentAI} = getState();
    const {posUrl, locationUrl, defaultUrl} = handleAirportsURL(
      getBaseUrl(),
      CARRIERS,
      localization.locale.data,
      location.data,
    );
    const ask = async (url: string) => {
      const {status, data} = await httpService.get<{data?: AirportApi[]}>(url, REQUEST);
      // In another language by now, it is asked for anew.
      const isWanted = getState().localization === localization;
      // Undefined means failure to the callers. An answer without a list is none: the converter
      // falls back to no airports and gives `{}`, which is truthy and passes their checks.
      return isWanted && status === HTTPCodes.SUCCESS && data
        ? convertAirportApiToDTO(data.data, kontentAI.airports.data)
        : undefined;
    };
    // The nearby airports come in addition: the default list is still asked for afterwards, but
    // not when this request fails.
    if (!posUrl && locationUrl) {
      const nearbyAirports = await ask(locationUrl);
      if (!nearbyAirports) return rejectWithValue(undefined);
      dispatch(setAirportQueryStatus(AirportQueryStatus.LOCATION));
      dispatch(setNearbyAirports(nearbyAirports));
    }
    const airports = await ask(posUrl ?? defaultUrl);
    if (!airports) return rejectWithValue(undefined);
    // Set after a good answer, so a failed request leaves the former status.
    if (posUrl) dispatch(setAirportQueryStatus(AirportQueryStatus.POS));
    return airports;
  },
);

export const getRoutesFromApi = createAppAsyncThunk<AirportMap, string, {rejectValue: AirportMap}>(
  `${SLICE_NAME.AIRPORT}/getRoutesFromApi`,
  async (departureCode, {getState, rejectWithValue}) => {
    const url = getRoutesURL(getBaseUrl(), CARRIERS, getState().localization.locale.data, departureCode);
    const {status, data} = await httpService.get<{data?: RouteApi[]}>(url, REQUEST);
    // Read now: the list may have been replaced since the question went out.
    const {data: airports} = getState().airport.airports;
    // Here an answer without a list is a failure. The rejected map lacks just the `routes` of this
    // airport: `{AMS: {code, routes}, FAO}` becomes `{AMS: {code}, FAO}`.
    return status === HTTPCodes.SUCCESS && data?.data
      ? convertRouteApiToDTO(data.data, airports, departureCode)
      : rejectWithValue(removeRouteDtoFromAirport(departureCode, airports));
  },
);

/** A failure takes away what it was about, so that the next question brings it again. */
const lose = ({airports}: AirportState, remaining: AirportMap, error = 'Unknown error') => {
  airports.data = remaining;
  airports.isLoading = false;
  airports.error = error;
};

/** @public */
export const airportSlice = createSlice({
  name: SLICE_NAME.AIRPORT,
  initialState: INITIAL_STATE_AIRPORT_SLICE,
  reducers: {
    setNearbyAirports: ({airports}, {payload}: PayloadAction<AirportMap>) => {
      airports.nearbyData = payload;
    },
    setAirportQueryStatus: ({airports}, {payload}: PayloadAction<AirportQueryStatus>) => {
      airports.airportQueryStatus = payload;
    },
  },
  // A failed list empties the map, failed routes do not. If the routes request throws, there is no
  // payload, and the default puts the present map back as it is.
  extraReducers: builder => {
    builder
      .addCase(getAirportsFromApi.pending, ({airports}) => loading(airports))
      .addCase(getAirportsFromApi.fulfilled, ({airports}, action) => loaded(airports, action))
      .addCase(getAirportsFromApi.rejected, state => lose(state, {}))
      .addCase(getRoutesFromApi.pending, ({airports}) => loading(airports))
      .addCase(getRoutesFromApi.fulfilled, ({airports}, action) => loaded(airports, action))
      .addCase(getRoutesFromApi.rejected, (state, {payload = state.airports.data, error}) =>
        lose(state, payload, error.message),
      );
  },
});

/** @public */
export const {setNearbyAirports, setAirportQueryStatus} = airportSlice.actions;

export default airportSlice.reducer;

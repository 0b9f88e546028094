import type {GetThunkAPI} from '@reduxjs/toolkit';
import {getRouteDetails} from '../../../content/pages/getRouteDetails';
import type {RouteAirportCodes} from '../../../content/pages/routeDetails';
import {type AppThunkConfig, createAppAsyncThunk} from '../../../core/store/createAppAsyncThunk';
import type {AppDispatch} from '../../../core/store/RootState';
import {SLICE_NAME} from '../../../core/store/sliceNames';

export type Api = GetThunkAPI<AppThunkConfig>;

/** Who waits hears only that something went wrong, unless it gives the answer that refuses. */
export const operation = <Result, Argument = void>(
  name: string,
  run: (argument: Argument, api: Api) => Promise<Result | ReturnType<Api['rejectWithValue']>>,
) =>
  createAppAsyncThunk<Result, Argument>(`${SLICE_NAME.NEXT_BEST_ACTION}/${name}`, (argument, api) =>
    run(argument, api).catch(() => api.rejectWithValue({value: true})),
  );

/** Nothing when the CMS did not answer. */
export const findRoutes = async (dispatch: AppDispatch, flights: readonly RouteAirportCodes[]) => {
  const outcome = await dispatch(getRouteDetails(flights));
  return getRouteDetails.fulfilled.match(outcome) ? outcome.payload : undefined;
};

import {createSlice, isAnyOf, isFulfilled, isPending, isRejected} from '@reduxjs/toolkit';
import {ContentStatusEnum} from '../common/enums';
import {EnvironmentKey, getEnvironmentValue} from '../common/environment';
import {getHolders} from '../core/net/holders';
import type {HttpResponse} from '../core/net/http.types';
import {HTTPCodes, HTTPContentTypes, HTTPHeaders} from '../core/net/httpConstants';
import {httpService} from '../core/net/httpService';
import {TOKEN_TYPE} from '../core/net/tokenTypes';
import {createAppAsyncThunk} from '../core/store/createAppAsyncThunk';
import {loadDeviceOnboardingData, setOptionalUpdate} from '../core/store/featureActions';
import {type Loadable, loaded, loading} from '../core/store/loadable';
import type {AppDispatch, RootState} from '../core/store/RootState';
import {SLICE_NAME} from '../core/store/sliceNames';
import {getOperatingSystem} from '../platform/operatingSystem';
import {
  convertDeviceOnboardingToDTO,
  convertForceUpdateToDTO,
  type DeviceOnboardingDTO,
  type ForceUpdateDTO,
} from './convertDeviceInformation';
import type {
  DeviceInformationResponseEnvelope,
  EnrollDeviceRequest,
  UpdateDeviceRequest,
  VersionInformationResponseEnvelope,
} from './deviceInformationApi';

type DeviceInformationState = {
  consent: Loadable<DeviceOnboardingDTO, string> & {
    /** The last enrolment or read succeeded. */
    isSuccessful: boolean;
    /** The last read or patch succeeded: from then on analytics knows what it may send. */
    isFinished: boolean;
  };
  forceUpdate: Loadable<ForceUpdateDTO, string> & {
    /** When the traveller put an optional update off, in milliseconds. */
    optionalUpdate?: number;
    /** The check has ended, well or not. */
    isOperationCompleted: boolean;
  };
};

const NO_DEVICE: DeviceOnboardingDTO = {
  appDeviceId: '',
  krId: '',
  krContents: [],
  krContentStatus: ContentStatusEnum.Initial,
  locale: '',
  recognized: false,
};

export const INITIAL_DEVICE_INFORMATION_STATE: DeviceInformationState = {
  consent: {data: NO_DEVICE, isLoading: false, isSuccessful: false, isFinished: false},
  forceUpdate: {data: {}, isLoading: false, isOperationCompleted: false},
};

const NAME = SLICE_NAME.DEVICE_INFORMATION;
const REQUEST = {
  headers: {[HTTPHeaders.CONTENT_TYPE]: HTTPContentTypes.APPLICATION_JSON},
  isApplyTokenResetLogic: true,
};

const getAddress = (path: string) =>
  `${getEnvironmentValue(EnvironmentKey.SHARED_API_BASE_URL)}/device-information/v1/${path}`;

/** None as long as the device is not enrolled: without its id the address would be that of all devices. */
const getDeviceAddress = ({deviceInformation}: RootState) => {
  const {appDeviceId} = deviceInformation.consent.data;
  return appDeviceId ? getAddress(`devices/${encodeURIComponent(appDeviceId)}`) : undefined;
};

const toDevice = ({status, data}: HttpResponse<DeviceInformationResponseEnvelope>) =>
  status === HTTPCodes.SUCCESS && data?.data ? convertDeviceOnboardingToDTO(data.data) : undefined;

export const enrollDevice = createAppAsyncThunk(
  `${NAME}/enrollDevice`,
  async (_: undefined, {getState, rejectWithValue}) => {
    const {languageCode = ''} = getState().localization.locale.data;
    const body: EnrollDeviceRequest = {locale: languageCode};
    const answer = await httpService.post<DeviceInformationResponseEnvelope>(
      getAddress('devices'),
      body,
      REQUEST,
    );
    return toDevice(answer) ?? rejectWithValue(answer.data);
  },
);

export const getDeviceInformation = createAppAsyncThunk(
  `${NAME}/getDeviceInformation`,
  async (_: undefined, {getState, rejectWithValue}) => {
    const address = getDeviceAddress(getState());
    if (!address) return rejectWithValue(undefined);
    const answer = await httpService.get<DeviceInformationResponseEnvelope>(address, REQUEST);
    return toDevice(answer) ?? rejectWithValue(answer.data);
  },
);

const isEnrolled = (state: RootState) => getDeviceAddress(state) !== undefined;

const getPerson = (state: RootState) => getHolders(state)[TOKEN_TYPE.ACCESS];

let ahead: {person?: string; reading: Promise<unknown>} | undefined;

/** What home shows to a customer depends on the record: it is read while the start goes on. */
export const readDeviceAhead = () => (dispatch: AppDispatch, getState: () => RootState) => {
  if (isEnrolled(getState()))
    ahead = {person: getPerson(getState()), reading: dispatch(getDeviceInformation())};
};

/** Reads the record of this device, or has one made. */
export const readDevice =
  () =>
  async (dispatch: AppDispatch, getState: () => RootState): Promise<void> => {
    // It names the person it was read for, who may have left since.
    const known = ahead?.person === getPerson(getState()) ? ahead?.reading : undefined;
    ahead = undefined;
    await (known ?? dispatch(isEnrolled(getState()) ? getDeviceInformation() : enrollDevice()));
  };

export const patchDeviceInformation = createAppAsyncThunk(
  `${NAME}/patchDeviceInformation`,
  async (update: UpdateDeviceRequest, {getState, rejectWithValue}) => {
    const address = getDeviceAddress(getState());
    if (!address) return rejectWithValue(undefined);
    const answer = await httpService.patch<DeviceInformationResponseEnvelope>(address, update, REQUEST);
    return toDevice(answer) ?? rejectWithValue(answer.data);
  },
);

export const getForceUpdateStatus = createAppAsyncThunk(
  `${NAME}/getForceUpdateStatus`,
  async (_: undefined, {rejectWithValue}) => {
    const [appVersion] = getEnvironmentValue(EnvironmentKey.APP_VERSION)?.split('-') ?? [];
    const {status, data} = await httpService.get<VersionInformationResponseEnvelope>(
      getAddress(`versions?deviceType=${getOperatingSystem()}&appVersion=${appVersion}`),
      REQUEST,
    );
    return status === HTTPCodes.SUCCESS && data?.data
      ? convertForceUpdateToDTO(data.data)
      : rejectWithValue(data);
  },
);

const deviceOperations = [enrollDevice, getDeviceInformation, patchDeviceInformation] as const;

export const deviceInformationSlice = createSlice({
  name: NAME,
  initialState: INITIAL_DEVICE_INFORMATION_STATE,
  reducers: {},
  extraReducers: builder => {
    builder
      .addCase(loadDeviceOnboardingData, ({consent}, {payload: {data}}) => {
        consent.data.appDeviceId = data.appDeviceId;
        consent.data.krId = data.krId;
      })
      .addCase(setOptionalUpdate, ({forceUpdate}, {payload}) => {
        forceUpdate.optionalUpdate = payload;
      })
      .addCase(getForceUpdateStatus.pending, ({forceUpdate}) => loading(forceUpdate))
      .addCase(getForceUpdateStatus.fulfilled, ({forceUpdate}, action) => {
        loaded(forceUpdate, action);
        forceUpdate.isOperationCompleted = true;
      })
      .addCase(getForceUpdateStatus.rejected, (state, {error: {message: error}}) => {
        state.forceUpdate = {
          ...state.forceUpdate,
          data: {},
          isLoading: false,
          error,
          isOperationCompleted: true,
        };
      })
      .addMatcher(isPending(...deviceOperations), ({consent}) => loading(consent))
      .addMatcher(isFulfilled(...deviceOperations), ({consent}, action) => loaded(consent, action))
      .addMatcher(isRejected(...deviceOperations), ({consent}, {error: {message: error}}) => {
        consent.isLoading = false;
        consent.error = error;
      })
      .addMatcher(isFulfilled(enrollDevice, getDeviceInformation), ({consent}) => {
        consent.isSuccessful = true;
      })
      .addMatcher(isRejected(enrollDevice, getDeviceInformation), ({consent}) => {
        // The service knows the device by its ids after a gap in the network as before.
        const {appDeviceId, krId} = consent.data;
        consent.data = {...NO_DEVICE, appDeviceId, krId};
        consent.isSuccessful = false;
      })
      .addMatcher(isFulfilled(getDeviceInformation, patchDeviceInformation), ({consent}) => {
        consent.isFinished = true;
      })
      .addMatcher(
        isAnyOf(
          isPending(getDeviceInformation, patchDeviceInformation),
          isRejected(getDeviceInformation, patchDeviceInformation),
        ),
        ({consent}) => {
          consent.isFinished = false;
        },
      );
  },
});

export default deviceInformationSlice.reducer;

import {createAppAsyncThunk} from '../../core/store/createAppAsyncThunk';
import type {AppDispatch} from '../../core/store/RootState';
import {SLICE_NAME} from '../../core/store/sliceNames';
import type {ContentOperation} from './contentOperation';
import {getDisruptionBannersAccessibilityLabelsData, getGeneralLabelsData} from './generalLabels';
import {getGoShowData} from './goShow';
import {getBookingLoungeAccessData} from './loungeAccess';

/** What many pages share. */
export const STATIC_OPERATIONS = [
  getGeneralLabelsData,
  getDisruptionBannersAccessibilityLabelsData,
  getGoShowData,
  getBookingLoungeAccessData,
] as readonly ContentOperation<unknown>[];

/** One after the other: the page that is open needs the network for itself. */
const loadInTurn = async (dispatch: AppDispatch) => {
  for (const operation of STATIC_OPERATIONS) await dispatch(operation());
};

/** Starts to load what many pages share, and waits for none of it. */
export const getStaticKontentAIModels = createAppAsyncThunk<void, void>(
  `${SLICE_NAME.KONTENT_AI}/getStaticKontentAIModels`,
  (_, {dispatch}) => void loadInTurn(dispatch),
);

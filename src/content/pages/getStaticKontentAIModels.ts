import {createAppAsyncThunk} from '../../core/store/createAppAsyncThunk';
import {SLICE_NAME} from '../../core/store/sliceNames';
import {getDisruptionBannersAccessibilityLabelsData, getGeneralLabelsData} from './generalLabels';
import {getGoShowData} from './goShow';
import {getBookingLoungeAccessData} from './loungeAccess';

/** Starts to load what many pages share, and waits for none of it. */
export const getStaticKontentAIModels = createAppAsyncThunk<void, void>(
  `${SLICE_NAME.KONTENT_AI}/getStaticKontentAIModels`,
  (_, {dispatch}) => {
    dispatch(getGeneralLabelsData());
    dispatch(getDisruptionBannersAccessibilityLabelsData());
    dispatch(getGoShowData());
    dispatch(getBookingLoungeAccessData());
  },
);

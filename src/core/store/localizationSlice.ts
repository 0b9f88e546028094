import {createSlice, type PayloadAction} from '@reduxjs/toolkit';
import {type LocaleData, matchDeviceLocales} from '../../common/localeTags';
import {getPreferredLocales} from '../../platform/preferredLocales';
import {createAppAsyncThunk} from './createAppAsyncThunk';
import {SLICE_NAME} from './sliceNames';

type LocalizationState = {
  locale: {
    /** Empty until a locale is loaded or chosen. */
    data: Partial<LocaleData>;
    isLocaleSet: boolean;
    isLocalStorageChecked: boolean;
  };
};

const INITIAL_STATE_LOCALIZATION_SLICE: LocalizationState = {
  locale: {data: {}, isLocaleSet: false, isLocalStorageChecked: false},
};

const localizationSlice = createSlice({
  name: SLICE_NAME.LOCALIZATION,
  initialState: INITIAL_STATE_LOCALIZATION_SLICE,
  reducers: {
    setLocale: ({locale}, {payload}: PayloadAction<LocaleData>) => {
      locale.data = payload;
      locale.isLocaleSet = true;
    },
    /** Takes what the last run has left, which may be nothing. */
    loadLocale: ({locale}, {payload}: PayloadAction<Partial<LocaleData>>) => {
      locale.data = payload;
      locale.isLocaleSet = Boolean(payload.languageTag);
      locale.isLocalStorageChecked = true;
    },
  },
});

export const {setLocale, loadLocale} = localizationSlice.actions;

export const getLocaleFromDevice = createAppAsyncThunk<void, void>(
  `${SLICE_NAME.LOCALIZATION}/getLocaleFromDevice`,
  (_, {dispatch}) => {
    dispatch(setLocale(matchDeviceLocales(getPreferredLocales())));
  },
);

export default localizationSlice.reducer;

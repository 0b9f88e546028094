import {createSlice} from '@reduxjs/toolkit';
import {getValidFutureOrCurrentDate} from '../common/dates';
import {EnvironmentKey, getEnvironmentValue} from '../common/environment';
import {pointOfSaleList} from '../common/localeTags';
import type {HomepageDTO} from '../content/pages/homepage';
import {isRefused} from '../core/net/http.types';
import {HTTPCodes, HTTPContentTypes, HTTPHeaders} from '../core/net/httpConstants';
import {httpService} from '../core/net/httpService';
import {createAppAsyncThunk} from '../core/store/createAppAsyncThunk';
import {SLICE_NAME} from '../core/store/sliceNames';

/** In whole euros, by the id of the banner; one without a fare shows none. */
type LowestFares = Partial<Record<string, number>>;

type CampaignState = {data: {bannerIDToLowestFare: LowestFares}; isLoading: boolean; error?: string};

const INITIAL_STATE_CAMPAIGN_SLICE: CampaignState = {data: {bannerIDToLowestFare: {}}, isLoading: false};

const getAddress = (airportCodes: readonly string[], startDate: string, countryCode = '') =>
  [
    getEnvironmentValue(EnvironmentKey.SHARED_API_BASE_URL),
    `/destination-information/v1/communication-fares?airportCodes=${airportCodes.join(',')}`,
    `&startDate=${getValidFutureOrCurrentDate(startDate)}`,
    pointOfSaleList.includes(countryCode) ? `&pointOfSale=${countryCode}` : '',
  ].join('');

type FaresResponse = {data?: {fare?: number}[]};

const findLowestFare = async (
  {info}: HomepageDTO['banners'][number],
  known: number | undefined,
  countryCode?: string,
) => {
  if (!info?.startDate || info.airportCodes.length === 0) return undefined;
  const {data, ...answer} = await httpService.get<FaresResponse>(
    getAddress(info.airportCodes, info.startDate, countryCode),
    {
      headers: {[HTTPHeaders.CONTENT_TYPE]: HTTPContentTypes.APPLICATION_JSON},
      isApplyTokenResetLogic: true,
    },
  );
  if (isRefused(answer)) return undefined;
  // It says nothing about fares, so the one that is known stays.
  if (answer.status !== HTTPCodes.SUCCESS || !data) return known;
  const fares = (data.data ?? []).flatMap(({fare}) => fare ?? []);
  return fares.length > 0 ? Math.ceil(Math.min(...fares)) || undefined : undefined;
};

/** One question after the other: they are to keep nothing else waiting. */
export const getLowestFareForCampaign = createAppAsyncThunk<LowestFares, void>(
  `${SLICE_NAME.CAMPAIGN}/getLowestFareForCampaign`,
  async (_, {getState}) => {
    const {kontentAI, localization, campaign} = getState();
    const known = campaign.data.bannerIDToLowestFare;
    const fares: LowestFares = {};
    for (const banner of kontentAI.homepage.data.banners)
      fares[banner.id] = await findLowestFare(banner, known[banner.id], localization.locale.data.countryCode);
    return fares;
  },
);

const campaignSlice = createSlice({
  name: SLICE_NAME.CAMPAIGN,
  initialState: INITIAL_STATE_CAMPAIGN_SLICE,
  reducers: {},
  extraReducers: builder => {
    builder
      .addCase(getLowestFareForCampaign.pending, state => {
        state.isLoading = true;
      })
      .addCase(getLowestFareForCampaign.fulfilled, (_, {payload}) => ({
        data: {bannerIDToLowestFare: payload},
        isLoading: false,
      }))
      .addCase(getLowestFareForCampaign.rejected, (state, {error}) => {
        state.isLoading = false;
        state.error = error.message;
      });
  },
});

export default campaignSlice.reducer;

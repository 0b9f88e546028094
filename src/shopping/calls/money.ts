import {createAppAsyncThunk} from '../../core/store/createAppAsyncThunk';
import {keepEqual} from '../../core/store/keepEqual';
import {SLICE_NAME} from '../../core/store/sliceNames';
import {
  type CabinLuggageAvailabilityDTO,
  convertCabinLuggageAvailabilityApiToDto,
  convertHoldLuggageAvailabilityApiToDto,
  convertLoungeAvailabilityApiToDto,
  type HoldLuggageAvailabilityDTO,
  type LoungeAvailabilityDTO,
} from '../convertAvailability';
import {convertSessionFinancialSummaryApiToDto, type SessionFinancialSummaryDTO} from '../convertSession';
import type {SessionEnvelope} from '../wire/session';
import {askSession, getTokenType} from './askSession';

/** Reads what a booking owes, alone or with all that is offered before the check-in. */

const NAME = SLICE_NAME.SHOPPING;
const NO_DATA = 'No session data found';
const FINANCIAL_SUMMARY = '?include=financialSummary';

/** What is due at this moment. Until the answer is there, what was known stays. */
export const getSessionFinancialSummaryFromApi = createAppAsyncThunk<SessionFinancialSummaryDTO, string>(
  `${NAME}/getSessionFinancialSummary`,
  async (sessionId, {getState, dispatch, rejectWithValue}) => {
    const {data} = await askSession<SessionEnvelope>(dispatch, {
      sessionId,
      path: FINANCIAL_SUMMARY,
      specificTokenType: getTokenType(getState()),
      bypassConcurrencyCheck: true,
    });
    return data?.data ? convertSessionFinancialSummaryApiToDto(data.data) : rejectWithValue(NO_DATA);
  },
);

export type PreCheckInSessionDetailsDTO = {
  financialSummary: SessionFinancialSummaryDTO;
  lounge: LoungeAvailabilityDTO;
  holdLuggage: HoldLuggageAvailabilityDTO;
  cabinLuggage: CabinLuggageAvailabilityDTO;
};

export const getPreCheckInSessionDetailsFromApi = createAppAsyncThunk<PreCheckInSessionDetailsDTO, string>(
  `${NAME}/getPreCheckInSessionDetailsFromApi`,
  async (sessionId, {getState, dispatch, rejectWithValue}) => {
    const {data: {data} = {}} = await askSession<SessionEnvelope>(dispatch, {
      sessionId,
      path: '?include=financialSummary,loungeProducts,products,holdLuggageProducts,cabinluggageProducts',
      specificTokenType: getTokenType(getState()),
    });
    if (!data) return rejectWithValue(NO_DATA);
    const {session, productAvailability} = getState().shopping;
    const {lounge, holdLuggage, handLuggage} = productAvailability;
    return {
      financialSummary: convertSessionFinancialSummaryApiToDto(data),
      lounge: keepEqual(lounge.data, convertLoungeAvailabilityApiToDto(data, session.data)),
      holdLuggage: keepEqual(holdLuggage.data, convertHoldLuggageAvailabilityApiToDto(data, session.data)),
      cabinLuggage: keepEqual(handLuggage.data, convertCabinLuggageAvailabilityApiToDto(data, session.data)),
    };
  },
);

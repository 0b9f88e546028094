import {createAppAsyncThunk} from '../../core/store/createAppAsyncThunk';
import {keepEqual} from '../../core/store/keepEqual';
import {SLICE_NAME} from '../../core/store/sliceNames';
import type {AvailabilityDTO} from '../convertAvailability';
import {
  convertSessionFinancialSummaryApiToDto,
  type SessionDTO,
  type SessionFinancialSummaryDTO,
} from '../convertSession';
import {isLive} from '../liveSession';
import {ALL_PRODUCTS, PRODUCT_SLOTS, PRODUCTS, type ProductSlot} from '../products';
import type {Session, SessionEnvelope} from '../wire/session';
import {callSession, getTokenType} from './callSession';

/** Reads what a booking owes, alone or with all that is offered before the check-in. */

const NAME = SLICE_NAME.SHOPPING;
const NO_DATA = 'No session data found';
const FINANCIAL_SUMMARY = '?include=financialSummary';

/** Until it is paid, somebody else may take a seat, or another flight for all of them: then less is due, or nothing. */
const isChoiceLost = (
  {flights, financialSummary}: Session,
  {outboundFlight, inboundFlight}: Partial<SessionDTO>,
) =>
  [outboundFlight, inboundFlight].some(flight => {
    if (!flight || !flights) return false;
    const held = flights.find(({flightId}) => flightId === flight.flightId);
    // What was owed before is still due.
    if (!held) return financialSummary?.balanceDue === 0;
    return flight.seats.some(
      ({isSeatSelectAllowed, passengerNumber, seatReference}) =>
        isSeatSelectAllowed &&
        seatReference &&
        held.seats?.some(
          seat => seat.passengerNumber === passengerNumber && seat.seatReference !== seatReference,
        ),
    );
  });

type DueDTO = SessionFinancialSummaryDTO & {isChoiceLost: boolean};

/** What is due at this moment. Until the answer is there, what was known stays. */
export const getSessionFinancialSummaryFromApi = createAppAsyncThunk<DueDTO, string>(
  `${NAME}/getSessionFinancialSummary`,
  async (sessionId, {getState, dispatch, rejectWithValue}) => {
    const {data: {data} = {}} = await callSession<SessionEnvelope>(dispatch, {
      sessionId,
      path: `${FINANCIAL_SUMMARY},flights,seats`,
      specificTokenType: getTokenType(getState()),
      bypassConcurrencyCheck: true,
    });
    if (!data) return rejectWithValue(NO_DATA);
    const {shopping} = getState();
    return {
      ...convertSessionFinancialSummaryApiToDto(data),
      isChoiceLost: isLive(shopping, sessionId) && isChoiceLost(data, shopping.session.data),
    };
  },
);

export type PreCheckInSessionDetailsDTO = {
  financialSummary: SessionFinancialSummaryDTO;
  products: Record<ProductSlot, AvailabilityDTO>;
};

export const getPreCheckInSessionDetailsFromApi = createAppAsyncThunk<PreCheckInSessionDetailsDTO, string>(
  `${NAME}/getPreCheckInSessionDetailsFromApi`,
  async (sessionId, {getState, dispatch, rejectWithValue}) => {
    const {data: {data} = {}} = await callSession<SessionEnvelope>(dispatch, {
      sessionId,
      path: `${FINANCIAL_SUMMARY},${ALL_PRODUCTS}`,
      specificTokenType: getTokenType(getState()),
    });
    if (!data) return rejectWithValue(NO_DATA);
    const {session, productAvailability} = getState().shopping;
    return {
      financialSummary: convertSessionFinancialSummaryApiToDto(data),
      products: Object.fromEntries(
        PRODUCT_SLOTS.map(slot => [
          slot,
          keepEqual(productAvailability[slot].data, PRODUCTS[slot].convert(data, session.data)),
        ]),
      ) as Record<ProductSlot, AvailabilityDTO>,
    };
  },
);

import {getCause} from '../../core/net/http.types';
import {HTTPCodes} from '../../core/net/httpConstants';
import {TOKEN_TYPE} from '../../core/net/tokenTypes';
import {createAppAsyncThunk} from '../../core/store/createAppAsyncThunk';
import {keepEqual} from '../../core/store/keepEqual';
import {SLICE_NAME} from '../../core/store/sliceNames';
import type {SelectedTrip} from '../../trips/myTripsSlice';
import {convertSeatMapToDto, fillSelectedSeatsWithPassengers, type SeatMapDTO} from '../convertSeatMap';
import {convertSessionApiToDTO, type SeatAssignmentDTO, type SessionDTO} from '../convertSession';
import type {SeatsEnvelope, SelectSeatsRequest} from '../wire/seats';
import type {Passenger, SessionEnvelope} from '../wire/session';
import {ACCEPT, callSession, takeData} from './callSession';

/** Reads the seats of a flight, and gives them to passengers. */

const NAME = SLICE_NAME.SHOPPING;
const NOT_OF_THE_DEVICE = {excludeTokenTypes: [TOKEN_TYPE.DEVICE]};

export type SeatMapRequest = {
  sessionId: string;
  flightId: string;
  isOutboundFlight: boolean;
  selectedSeats: SeatAssignmentDTO[];
  passengers: Passenger[];
};

export const getSeatMapFromApi = createAppAsyncThunk<SeatMapDTO, SeatMapRequest>(
  `${NAME}/getSeatMapFromApi`,
  async (
    {sessionId, flightId, isOutboundFlight, selectedSeats, passengers},
    {getState, dispatch, rejectWithValue},
  ) => {
    const getKnown = () =>
      getState().shopping.seats.data[isOutboundFlight ? 'outboundFlight' : 'inboundFlight'];
    const {selectedSeatsWithPassengers: before} = getKnown();
    const answer = await callSession<SeatsEnvelope>(dispatch, {
      sessionId,
      path: `/flights/${encodeURIComponent(flightId)}/seats?availableSeatsOnly=false`,
      headers: ACCEPT,
      ...NOT_OF_THE_DEVICE,
    });
    if (answer.status !== HTTPCodes.SUCCESS) return rejectWithValue(getCause(answer));
    try {
      const seatMap = convertSeatMapToDto(answer.data ?? {});
      const {rowNumberToSeatRowMap} = seatMap;
      const known = getKnown();
      const {selectedSeatsWithPassengers: chosen} = known;
      return keepEqual(known, {
        ...seatMap,
        selectedSeatsWithPassengers: fillSelectedSeatsWithPassengers(
          rowNumberToSeatRowMap,
          // What is chosen while the map is read stays chosen: a sheet may be open.
          chosen.length > 0 && chosen !== before ? chosen : selectedSeats,
          passengers,
          flightId,
        ),
      });
    } catch {
      return rejectWithValue(getCause(answer));
    }
  },
);

export type SeatAssignmentsUpdateRequest = {
  sessionId: string;
  flightIdAndSeatAssignments: SelectSeatsRequest[];
  selectedTrip: SelectedTrip;
};

export const updateSeatAssignmentsFromApi = createAppAsyncThunk<SessionDTO, SeatAssignmentsUpdateRequest>(
  `${NAME}/updateSeatAssignmentsFromApi`,
  async ({sessionId, flightIdAndSeatAssignments, selectedTrip}, {getState, dispatch, rejectWithValue}) => {
    const answer = await callSession<SessionEnvelope>(dispatch, {
      sessionId,
      method: 'post',
      path: '/seats?include=flights,passengers,seats',
      body: flightIdAndSeatAssignments,
      ...NOT_OF_THE_DEVICE,
    });
    const session = takeData(answer, HTTPCodes.SUCCESS, data =>
      keepEqual(getState().shopping.session.data, convertSessionApiToDTO(data, selectedTrip)),
    );
    return session ?? rejectWithValue(getCause(answer));
  },
);

import type {AppDispatch, RootState} from '../../core/store/RootState';
import {
  getSeatMapFromApi,
  getSessionFinancialSummaryFromApi,
  hasExpired,
  type SelectedSeatWithPassengerDTO,
  setSelectedSeatsWithPassengers,
  updateSeatAssignmentsFromApi,
} from '../../shopping/shoppingSlice';
import {getSeatRequests, isChosen, keepFreeSeats} from './seatChoices';

/** What the page of seats does with the store, each time with what stands there at that moment. */

const DIRECTIONS = ['outboundFlight', 'inboundFlight'] as const;
export type Direction = (typeof DIRECTIONS)[number];

/** Of both flights. */
export const getAllEntries = ({data}: RootState['shopping']['seats']) =>
  DIRECTIONS.flatMap(direction => data[direction].selectedSeatsWithPassengers);

export const changeSeats =
  (
    direction: Direction,
    change: (entries: readonly SelectedSeatWithPassengerDTO[]) => SelectedSeatWithPassengerDTO[],
  ) =>
  (dispatch: AppDispatch, getState: () => RootState) =>
    dispatch(
      setSelectedSeatsWithPassengers({
        selectedSeatsWithPassengers: change(
          getState().shopping.seats.data[direction].selectedSeatsWithPassengers,
        ),
        isOutboundFlight: direction === 'outboundFlight',
      }),
    );

/** What has been chosen on that flight stays chosen. */
export const loadSeatMap = (direction: Direction) => (dispatch: AppDispatch, getState: () => RootState) => {
  const {session, seats} = getState().shopping;
  const {sessionId = '', passengers = [], [direction]: flight} = session.data;
  const chosen = seats.data[direction].selectedSeatsWithPassengers;
  return dispatch(
    getSeatMapFromApi({
      sessionId,
      flightId: flight?.flightId ?? '',
      isOutboundFlight: direction === 'outboundFlight',
      selectedSeats: chosen.length > 0 ? chosen : (flight?.seats ?? []),
      passengers,
    }),
  );
};

export const sendSeats = () => (dispatch: AppDispatch, getState: () => RootState) => {
  const {shopping, myTrips} = getState();
  return dispatch(
    updateSeatAssignmentsFromApi({
      sessionId: shopping.session.data.sessionId ?? '',
      flightIdAndSeatAssignments: getSeatRequests(getAllEntries(shopping.seats)),
      selectedTrip: myTrips.selectedTrip,
    }),
  );
};

/** Looks which of the chosen seats are still to be had. Gives the first flight on which one has gone. */
export const dropTakenSeats = () => async (dispatch: AppDispatch, getState: () => RootState) => {
  let poorer: Direction | undefined;
  for (const direction of DIRECTIONS) {
    const countChosen = () =>
      getState().shopping.seats.data[direction].selectedSeatsWithPassengers.filter(isChosen).length;
    const before = countChosen();
    if (before === 0) continue;
    const outcome = await dispatch(loadSeatMap(direction));
    if (getSeatMapFromApi.fulfilled.match(outcome)) dispatch(changeSeats(direction, keepFreeSeats));
    if (countChosen() < before) poorer ??= direction;
  }
  return poorer;
};

/** Asks whether the airline still knows the session. What is under way or has failed tells of it by itself. */
export const isForgotten = () => async (dispatch: AppDispatch, getState: () => RootState) => {
  await dispatch(getSessionFinancialSummaryFromApi(getState().shopping.session.data.sessionId ?? ''));
  const {shopping} = getState();
  const {isLoading, errors} = shopping.seats;
  return hasExpired(shopping) && !isLoading && !errors.getSeatMap && !errors.updateSeatAssignments;
};

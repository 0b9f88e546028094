import {useFocusEffect} from '@react-navigation/native';
import {useCallback, useEffect, useRef, useState} from 'react';
import {getStore} from '../../core/store/connectedStore';
import {useAppDispatch, useAppSelector} from '../../core/store/hooks';
import type {AppDispatch, RootState} from '../../core/store/RootState';
import {askInSession} from '../../shopping/shared/askInSession';
import {
  clearProductAvailability,
  getOpenSession,
  getPreCheckInSessionDetailsFromApi,
} from '../../shopping/shoppingSlice';
import {type SelectedTrip, setSelectedTrip} from '../../trips/myTripsSlice';
import {computeLuggageAvailable} from './computeLuggageAvailable';
import {getPressedDirection} from './getPressedDirection';

/** What a press on a check-in button leads to. */
export type CheckInDecision = {
  /** Has to be settled first. */
  payment?: 'outstanding' | 'pending';
  areAddOnsAvailable: boolean;
};

/** The booking could not be opened, or what is on sale for it could not be read. */
export type CheckInFailure = 'session' | 'availability';

type Outcome = {decision: CheckInDecision} | {failure: CheckInFailure};

const decide =
  (trip: SelectedTrip) =>
  async (dispatch: AppDispatch, getState: () => RootState): Promise<Outcome> => {
    const read = (sessionId: string) => dispatch(getPreCheckInSessionDetailsFromApi(sessionId)).unwrap();
    const getSession = () => getOpenSession(getState().shopping, trip.bookingReference);
    try {
      const {financialSummary, products} = await dispatch(askInSession(trip, read));
      const direction = getPressedDirection(getSession() ?? {}, trip);
      const {isOutstandingPaymentExist, isPendingPaymentExist} = financialSummary;
      return {
        decision: {
          payment: isOutstandingPaymentExist ? 'outstanding' : isPendingPaymentExist ? 'pending' : undefined,
          areAddOnsAvailable: computeLuggageAvailable({
            cabin: products.handLuggage[direction],
            hold: products.holdLuggage[direction],
            lounge: products.lounge[direction],
          }),
        },
      };
    } catch {
      return {failure: getSession() ? 'availability' : 'session'};
    }
  };

type Handlers = {
  onLuggageCheckComplete: (decision: CheckInDecision, trip: SelectedTrip) => void;
  onError?: (failure: CheckInFailure, trip: SelectedTrip) => void;
};

/**
 * The way from a check-in button to the decision what comes next. A press belongs to its trip: it ends without
 * a word when another one is selected, when the next press comes and when its screen is left.
 */
export const useCheckInLuggage = (handlers: Handlers) => {
  const dispatch = useAppDispatch();
  const [pressedTrip, setPressedTrip] = useState<SelectedTrip>();
  const isCheckInPending = useAppSelector(
    ({myTrips}) => pressedTrip?.bookingReference === myTrips.selectedTrip.bookingReference,
  );
  const press = useRef<SelectedTrip>(undefined);
  const latestHandlers = useRef(handlers);
  useEffect(() => {
    latestHandlers.current = handlers;
  });

  const endPress = useCallback(() => {
    press.current = undefined;
    setPressedTrip(undefined);
  }, []);
  useFocusEffect(useCallback(() => endPress, [endPress]));

  const startCheckIn = useCallback(
    async (selectedTrip: SelectedTrip) => {
      const trip = {...selectedTrip};
      press.current = trip;
      dispatch(setSelectedTrip(trip));
      setPressedTrip(trip);
      const outcome = await dispatch(decide(trip));
      if (press.current !== trip) return;
      endPress();
      if (getStore().getState().myTrips.selectedTrip.bookingReference !== trip.bookingReference) return;
      dispatch(clearProductAvailability());
      const {onLuggageCheckComplete, onError} = latestHandlers.current;
      if ('decision' in outcome) onLuggageCheckComplete(outcome.decision, trip);
      else onError?.(outcome.failure, trip);
    },
    [dispatch, endPress],
  );

  return {startCheckIn, endPress, isCheckInPending};
};

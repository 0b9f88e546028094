/*
 * Carries a press on "check in" through to its next step and keeps what is needed to try again.
 * The pressed flight is stored and a luggage check is started; its result leads to a payment, to
 * the extras screen or to the airline's web check-in, in that order of priority. A failure is kept
 * as state and drives the dialog that the caller draws from the returned props. Retries and
 * dismissals come back through the same state.
 */
import {useEffect, useState} from 'react';
import {DEFAULT_LANGUAGE_CODE} from '../../common/localeTags';
import {CHECK_IN_PATHS, MANAGE_BOOKING_PATHS, SUBROUTED_MAIN_PATHS} from '../../common/routeNames';
import type {CheckInPageDTO} from '../../content/pages/checkIn';
import {goTo} from '../../core/navigation/goTo';
import {useHasFocus} from '../../core/navigation/useHasFocus';
import {useRootNavigation} from '../../core/navigation/useRootNavigation';
import {selectError} from '../../core/store/errorSlice';
import {useAppDispatch, useAppSelector} from '../../core/store/hooks';
import {clearProductAvailability, clearShopping} from '../../shopping/shoppingSlice';
import {INITIAL_SELECTED_TRIP, setSelectedTrip} from '../../trips/myTripsSlice';
import type {CheckInFlightDTO} from '../convertCheckInFlights';
import {createCheckInEventPayload, reportCheckIn} from '../shared/checkInEvent';
import {type CheckInFailure, useCheckInLuggage} from '../shared/useCheckInLuggage';
import {useCheckInSuccess} from '../shared/useCheckInSuccess';
import {useWebCheckIn} from '../shared/useWebCheckIn';
import {usePaymentSheet} from './usePaymentSheet';

/**
 * Counts retries after an availability failure: the button has its label at 0, 1 and 2, and loses
 * it at 3.
 */
const MOST_RETRIES = 3;

/**
 * What a press on "check in" leads to: a payment, extras, the airline's own check-in, or a dialog when it failed. A
 * finished check-in leaves the traveller above the tab where it began, or above the trips.
 */
export const useCheckInPress = (texts: CheckInPageDTO, below: 'tab' | 'trips' = 'tab') => {
  const navigation = useRootNavigation();
  const dispatch = useAppDispatch();
  const languageTag = useAppSelector(({localization}) => localization.locale.data.languageTag);
  const hasTokenError = useAppSelector(selectError) !== undefined;
  const selectedReference = useAppSelector(({myTrips}) => myTrips.selectedTrip.bookingReference);
  // Kept after the press for two uses: to repeat the check-in from the dialog, and to describe the
  // flight to analytics.
  const [flight, setFlight] = useState<CheckInFlightDTO>();
  const [failure, setFailure] = useState<CheckInFailure>();
  const isFailureSeen = useHasFocus(failure !== undefined);
  const [retries, setRetries] = useState(0);
  const openWebCheckIn = useWebCheckIn();
  // This one comes from the shared folder and takes its texts with each call, unlike the hook of
  // the same name in this folder.
  const showSuccess = useCheckInSuccess();

  // A failure is over when the traveller works on another booking, or is somebody else.
  // biome-ignore lint/correctness/useExhaustiveDependencies: the booking tells both.
  useEffect(() => setFailure(undefined), [selectedReference]);

  // Drops both the shopping state and the selected trip. It serves the payment sheet as well as a
  // dismissed session failure.
  const abandon = () => {
    dispatch(clearShopping());
    dispatch(setSelectedTrip(INITIAL_SELECTED_TRIP));
  };
  // The main screen has to come first; in the reverse order the traveller would end there and not
  // at the booking.
  const viewBooking = () => {
    goTo(navigation, SUBROUTED_MAIN_PATHS.MAIN);
    goTo(navigation, SUBROUTED_MAIN_PATHS.MANAGE_BOOKING, {screen: MANAGE_BOOKING_PATHS.BOOKING_DETAIL});
  };
  const askForPayment = usePaymentSheet(texts, abandon);

  const {startCheckIn, isCheckInPending} = useCheckInLuggage({
    onLuggageCheckComplete: ({payment, areAddOnsAvailable}, {bookingReference}) => {
      // The check got through, so earlier failures no longer count against the next attempt.
      setRetries(0);
      // An open payment goes before everything else, even when extras are on offer.
      if (payment) return askForPayment(payment);
      // There is no flight before the first press, hence the guard.
      const checkInEventPayload = flight && createCheckInEventPayload(flight);
      // The event payload travels along as a parameter, because the check-in is not finished at
      // this point and nothing is reported yet.
      if (areAddOnsAvailable)
        return goTo(navigation, SUBROUTED_MAIN_PATHS.CHECK_IN, {
          screen: CHECK_IN_PATHS.CHECK_IN_ASK_ADD_LUGGAGE,
          params: {
            bookingRef: bookingReference,
            languageCode: languageTag || DEFAULT_LANGUAGE_CODE,
            checkInEventPayload,
          },
        });
      return openWebCheckIn(bookingReference, {
        title: texts.button.checkIn,
        closeAction: () => dispatch(clearProductAvailability()),
        // Reporting waits for this callback, so opening the web check-in and closing it again does
        // not count as a check-in here.
        onFinished: () => {
          showSuccess({texts: texts.dialog.checkInConfirmation, viewBooking, below});
          reportCheckIn(checkInEventPayload);
        },
      });
    },
    onError: setFailure,
  });

  // Clears the last failure before starting, so the dialog does not stay up during the new
  // attempt. The station codes are handed over under the airport names that the luggage check
  // expects.
  const checkIn = (pressed: CheckInFlightDTO) => {
    setFlight(pressed);
    setFailure(undefined);
    const {bookingReference, departureStationCode, arrivalStationCode, flightId} = pressed;
    startCheckIn({
      bookingReference,
      departureAirportCode: departureStationCode,
      arrivalAirportCode: arrivalStationCode,
      flightId,
    });
  };

  const dismiss = () => {
    setFailure(undefined);
    // Only a session failure gives up the booking as well; after any other the selected trip stays
    // for another press.
    if (failure === 'session') abandon();
  };
  const tryAgain = () => {
    // Other failures can be retried without using up the limit.
    if (failure === 'availability') setRetries(retries + 1);
    if (flight) checkIn(flight);
  };
  const modal = texts.checkInFailedGeneralInformationModal;
  // The spread content texts come first, so that the computed label and the handlers win. Closing
  // the dialog does the same as its second button.
  return {
    checkIn,
    isCheckInPending,
    failedModal: {
      ...modal,
      // What a refused token asks comes first.
      isVisible: isFailureSeen && !hasTokenError,
      firstButtonLabel: retries < MOST_RETRIES ? modal.firstButtonLabel : '',
      onFirstButtonPress: tryAgain,
      onSecondButtonPress: dismiss,
      handleClose: dismiss,
    },
  };
};

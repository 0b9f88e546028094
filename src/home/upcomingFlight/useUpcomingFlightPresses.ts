import {reportPress} from '../../analytics/reportPress';
import {useCheckInLuggage} from '../../checkin/shared/useCheckInLuggage';
import {useCheckInSuccess} from '../../checkin/shared/useCheckInSuccess';
import {useFailedCheckIn} from '../../checkin/shared/useFailedCheckIn';
import {useShowBoardingPasses} from '../../checkin/shared/useShowBoardingPasses';
import {useWebCheckIn} from '../../checkin/shared/useWebCheckIn';
import {COMPONENT_ID} from '../../common/componentIds';
import {EMPTY_STRING} from '../../common/general';
import {DEFAULT_LANGUAGE_CODE} from '../../common/localeTags';
import {CHECK_IN_PATHS, MANAGE_BOOKING_PATHS, SUBROUTED_MAIN_PATHS} from '../../common/routeNames';
import type {INITIAL_UPCOMING_FLIGHT_DTO} from '../../content/pages/upcomingFlight';
import {goTo} from '../../core/navigation/goTo';
import {useRootNavigation} from '../../core/navigation/useRootNavigation';
import {getStore} from '../../core/store/connectedStore';
import {useAppDispatch, useAppSelector} from '../../core/store/hooks';
import {clearProductAvailability} from '../../shopping/shoppingSlice';
import {setSelectedTrip} from '../../trips/myTripsSlice';
import type {UpcomingFlightDTO} from '../nextBestAction/convertRecommendations';
import type {UpcomingFlightAction} from './useUpcomingFlight';

const {MAIN, MANAGE_BOOKING, CHECK_IN} = SUBROUTED_MAIN_PATHS;
const {MANAGE_BOOKING_BUTTON, CHECK_IN_BUTTON, VIEW_BOARDING_PASS_BUTTON} = COMPONENT_ID.upcomingFlight;

export const getTrip = (item: UpcomingFlightDTO) => ({
  bookingReference: item.bookingReference,
  departureAirportCode: item.departureAirportCode,
  arrivalAirportCode: item.arrivalAirportCode,
  flightId: item.flightId,
});

/** Where the buttons of the next flight lead. */
export const useUpcomingFlightPresses = (
  item: UpcomingFlightDTO,
  {buttons}: typeof INITIAL_UPCOMING_FLIGHT_DTO,
) => {
  const dispatch = useAppDispatch();
  const navigation = useRootNavigation();
  const openWebCheckIn = useWebCheckIn();
  const showSuccess = useCheckInSuccess();
  const showBoardingPasses = useShowBoardingPasses();

  const openBooking = () => goTo(navigation, MANAGE_BOOKING, {screen: MANAGE_BOOKING_PATHS.BOOKING_DETAIL});
  const viewBooking = () => {
    goTo(navigation, MAIN);
    openBooking();
  };

  const {startCheckIn, isCheckInPending} = useCheckInLuggage({
    onLuggageCheckComplete: ({areAddOnsAvailable}, {bookingReference}) => {
      const {kontentAI, localization} = getStore().getState();
      if (areAddOnsAvailable)
        return goTo(navigation, CHECK_IN, {
          screen: CHECK_IN_PATHS.CHECK_IN_ASK_ADD_LUGGAGE,
          params: {
            bookingRef: bookingReference,
            languageCode: localization.locale.data.languageTag || DEFAULT_LANGUAGE_CODE,
          },
        });
      return openWebCheckIn(bookingReference, {
        title: kontentAI.checkIn.data.button.checkIn,
        closeAction: () => dispatch(clearProductAvailability()),
        onFinished: () => {
          const texts = getStore().getState().kontentAI.checkIn.data.dialog.checkInConfirmation;
          // Without them the airline's page stays, which says it too.
          if (texts.title) showSuccess({texts, viewBooking, below: 'tab'});
        },
      });
    },
    // The page of the booking says what is the matter, and tries again.
    onError: failure => (failure === 'session' ? openBooking() : tellFailure()),
  });
  const checkInTexts = useAppSelector(({kontentAI}) => kontentAI.checkIn.data);
  const {tellFailure, failedModal} = useFailedCheckIn(checkInTexts, startCheckIn);

  const presses: Record<UpcomingFlightAction, () => void> = {
    manageBooking: () => {
      reportPress(buttons.manageBooking, MANAGE_BOOKING_BUTTON);
      dispatch(setSelectedTrip(getTrip(item)));
      openBooking();
    },
    checkIn: () => {
      reportPress(buttons.checkIn, CHECK_IN_BUTTON);
      startCheckIn(getTrip(item));
    },
    boardingPass: () => {
      reportPress(buttons.boardingPass, VIEW_BOARDING_PASS_BUTTON);
      const {flightId = EMPTY_STRING, passengers} = item;
      const {scheduledTimeDeparture = new Date().toISOString()} = item;
      showBoardingPasses({...getTrip(item), flightId, passengers, scheduledTimeDeparture});
    },
  };
  return {presses, isCheckInPending, failedModal};
};

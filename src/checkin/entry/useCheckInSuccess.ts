/*
 * Returns a function that shows the success screen after a check-in and reports the event to
 * analytics. The hook takes the page's texts up front, while the flight's details come with each
 * call. The screen offers two ways on, to the booking's details or to the home tab, and each press
 * is reported before it navigates.
 */
import {reportPress} from '../../analytics/reportPress';
import {useAnalyticsEvents} from '../../analytics/useAnalyticsEvents';
import {COMPONENT_ID} from '../../common/componentIds';
import {IconsCatalog} from '../../common/IconsCatalog';
import {
  BOTTOM_TAB_PATHS,
  MAIN_PATHS,
  MANAGE_BOOKING_PATHS,
  SUBROUTED_MAIN_PATHS,
} from '../../common/routeNames';
import {getKontentAIIcon} from '../../content/elements/contentTexts';
import type {CheckInPageDTO} from '../../content/pages/checkIn';
import {goTo} from '../../core/navigation/goTo';
import type {CheckInEventPayload} from '../../core/navigation/RootParamList';
import {useRootNavigation} from '../../core/navigation/useRootNavigation';

const {VIEW_BOOKING_DETAILS, GO_TO_HOMEPAGE} = COMPONENT_ID.checkIn;
const {MAIN, MANAGE_BOOKING} = SUBROUTED_MAIN_PATHS;

/** Says that somebody has checked in, and where to go from there. */
export const useCheckInSuccess = ({dialog: {checkInConfirmation: texts}}: CheckInPageDTO) => {
  const navigation = useRootNavigation();
  const {checkInEvent} = useAnalyticsEvents();

  // Goes through the main screen first, so that the booking opens from there and not from the
  // success screen.
  const viewBooking = () => {
    reportPress(VIEW_BOOKING_DETAILS, VIEW_BOOKING_DETAILS);
    goTo(navigation, MAIN);
    goTo(navigation, MANAGE_BOOKING, {screen: MANAGE_BOOKING_PATHS.BOOKING_DETAIL});
  };
  const goHome = () => {
    reportPress(GO_TO_HOMEPAGE, GO_TO_HOMEPAGE);
    goTo(navigation, MAIN, {screen: BOTTOM_TAB_PATHS.HOME});
  };

  // Takes the payload apart, since the analytics call wants its values one by one.
  return ({
    arrivalCode,
    departureCode,
    flightDate,
    flightLabel,
    flightNumber,
    flighttime,
  }: CheckInEventPayload) => {
    // Closes the airline's page, which is done: "back" leads to the tab.
    goTo(navigation, MAIN);
    // The title serves as header too. An icon from the content that is not recognised gives way to
    // the airplane or the home icon, so neither button goes without one.
    goTo(navigation, MAIN_PATHS.COMMON_SUCCESS, {
      header: texts.title,
      imageUrl: texts.image,
      title: texts.title,
      details: texts.text,
      primaryButtonConfig: {
        label: texts.primaryButtonText,
        leadingIcon: {name: getKontentAIIcon(texts.primaryButtonIcon) ?? IconsCatalog.Airplane},
        onPress: viewBooking,
      },
      secondaryButtonConfig: {
        label: texts.secondaryButtonText,
        leadingIcon: {name: getKontentAIIcon(texts.secondaryButtonIcon) ?? IconsCatalog.Home},
        onPress: goHome,
      },
    });
    // The values are passed by position, so their order must match what checkInEvent expects;
    // swapping the two airport codes would go unnoticed if both are plain strings.
    checkInEvent(arrivalCode, departureCode, flightDate, flightLabel, flightNumber, flighttime);
  };
};

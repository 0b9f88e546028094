import {useNavigation} from '@react-navigation/native';
import {reportPress} from '../../analytics/reportPress';
import {setBoardingPassRequestArray} from '../../checkin/boardingPassSlice';
import type {CheckInFlightDTO} from '../../checkin/checkInSlice';
import {createBoardingPassRequests} from '../../checkin/shared/boardingPassRequests';
import {COMPONENT_ID} from '../../common/componentIds';
import {MANAGE_BOOKING_PATHS, SUBROUTED_MAIN_PATHS} from '../../common/routeNames';
import type {BookingDetailDTO} from '../../content/pages/bookingDetail';
import {goTo} from '../../core/navigation/goTo';
import {useAppDispatch, useAppSelector} from '../../core/store/hooks';
import type {SelectedFlightDTO} from '../../shopping/shoppingSlice';
import {InfoTextBadgeType} from '../../ui/controls/texts/useInfoTextBadge';
import {getCheckInBadge, getCheckInButtons} from './checkInCard';
import {describeFlight} from './describeFlight';
import {FlightInfoArea} from './FlightInfoArea';

type Props = {
  flight: SelectedFlightDTO;
  checkInFlight?: CheckInFlightDTO;
  isPaymentDue: boolean;
  texts: BookingDetailDTO;
  onCheckIn: () => void;
};

/** When the flight goes, and what to do next for it. */
export const FlightCard = ({flight, checkInFlight, isPaymentDue, texts, onCheckIn}: Props) => {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const isLoggedIn = useAppSelector(({auth}) => auth.tokens.isLoggedIn);
  const languageCode = useAppSelector(({localization}) => localization.locale.data.languageCode);
  const routeDetails = useAppSelector(({kontentAI}) => kontentAI.routeDetails.data);
  const {mainSection, checkInDto} = texts;

  const showPasses = () => {
    if (!checkInFlight) return;
    reportPress(COMPONENT_ID.myTrips.VIEW_BOARDING_PASS, COMPONENT_ID.myTrips.VIEW_BOARDING_PASS);
    dispatch(
      setBoardingPassRequestArray(createBoardingPassRequests(checkInFlight, isLoggedIn, 'unrestricted')),
    );
    goTo(navigation, SUBROUTED_MAIN_PATHS.MANAGE_BOOKING, {screen: MANAGE_BOOKING_PATHS.BOARDING_PASS});
  };

  const buttons = checkInFlight ? getCheckInButtons(checkInFlight, isPaymentDue) : {};
  const primary =
    buttons.primary &&
    {
      checkIn: {label: mainSection.checkInButton, onPress: onCheckIn},
      boardingPass: {label: mainSection.boardingPassButton, onPress: showPasses},
      closed: {label: checkInDto.button.checkInClosedButton, onPress: undefined},
    }[buttons.primary];
  const departed = {text: mainSection.pastFlightButton, type: InfoTextBadgeType.NEUTRAL};

  return (
    <FlightInfoArea
      {...describeFlight(flight, routeDetails, languageCode)}
      infoBadgeConfig={
        checkInFlight ? getCheckInBadge(checkInFlight, texts) : flight.isFlightDeparted ? departed : undefined
      }
      primaryButtonLabel={primary?.label}
      isPrimaryButtonDisabled={buttons.primary === 'closed'}
      onPressPrimaryButton={primary?.onPress}
      isBoardingPassAvailable={buttons.hasPassButton}
      secondaryButtonLabel={mainSection.boardingPassButton}
      onPressSecondaryButton={showPasses}
    />
  );
};

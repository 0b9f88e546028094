import {reportPress} from '../../analytics/reportPress';
import type {CheckInFlightDTO} from '../../checkin/checkInSlice';
import {useShowBoardingPasses} from '../../checkin/shared/useShowBoardingPasses';
import {COMPONENT_ID} from '../../common/componentIds';
import type {BookingDetailDTO} from '../../content/pages/bookingDetail';
import {useAppSelector} from '../../core/store/hooks';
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
  const showBoardingPasses = useShowBoardingPasses();
  const languageCode = useAppSelector(({localization}) => localization.locale.data.languageCode);
  const routeDetails = useAppSelector(({kontentAI}) => kontentAI.routeDetails.data);
  const {mainSection, checkInDto} = texts;

  const showPasses = () => {
    if (!checkInFlight) return;
    reportPress(COMPONENT_ID.myTrips.VIEW_BOARDING_PASS, COMPONENT_ID.myTrips.VIEW_BOARDING_PASS);
    showBoardingPasses(checkInFlight, 'unrestricted');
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

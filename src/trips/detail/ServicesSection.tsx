import {useNavigation} from '@react-navigation/native';
import {View} from 'react-native';
import {analyticsEvents} from '../../analytics/useAnalyticsEvents';
import type {CheckInFlightDTO} from '../../checkin/checkInSlice';
import {COMPONENT_ID} from '../../common/componentIds';
import {MANAGE_BOOKING_PATHS, SUBROUTED_MAIN_PATHS} from '../../common/routeNames';
import {getKontentAITextWithParameter} from '../../content/elements/contentTexts';
import type {BookingDetailDTO} from '../../content/pages/bookingDetail';
import {getAirportNames} from '../../content/pages/routeDetails';
import {useTexts} from '../../content/pages/useTexts';
import {goTo} from '../../core/navigation/goTo';
import {useAppSelector} from '../../core/store/hooks';
import type {SelectedFlightDTO, SessionDTO} from '../../shopping/shoppingSlice';
import {AlertTemplates} from '../../ui/components/messages/AlertTemplates';
import {SSRInfoAreaTemplates} from '../../ui/components/productAreas/SSRInfoAreaTemplates';
import {SegmentedButtons} from '../../ui/components/SegmentedButtons';
import {AccessibilityRoles} from '../../ui/controls/speech/AccessibilityRoles';
import {Text} from '../../ui/controls/texts/Text';
import {showSheet} from '../../ui/controls/windows/bottomSheets';
import {BottomSheetType} from '../../ui/controls/windows/SheetPayloads';
import {useStyles} from '../../ui/theme/ThemeProviderV2';
import {TypographyPresetsEnum} from '../../ui/theme/typography';
import {makeStyles} from './BookingDetail.styles';
import {getSales, isTooLateForAddOns} from './sales';

const {RESERVE_SEAT, ADD_CABIN_LUGGAGE, ADD_HOLD_LUGGAGE, LOUNGE_PROMOTION} = MANAGE_BOOKING_PATHS;
const {ADD_SEATS, ADD_CABIN_BAG, ADD_HOLD_LUGGAGE: ADD_HOLD_BAG} = COMPONENT_ID.myTrips;

type AddOn = {
  screen: typeof RESERVE_SEAT | typeof ADD_CABIN_LUGGAGE | typeof ADD_HOLD_LUGGAGE | typeof LOUNGE_PROMOTION;
  componentId?: string;
  report?: () => void;
};

/** Where each kind of add-on is bought. */
const ADD_ONS = {
  seats: {
    screen: RESERVE_SEAT,
    componentId: ADD_SEATS,
    report: analyticsEvents.addSeatEvent,
  },
  cabinLuggage: {
    screen: ADD_CABIN_LUGGAGE,
    componentId: ADD_CABIN_BAG,
    report: analyticsEvents.addCabinLuggageEvent,
  },
  holdLuggage: {
    screen: ADD_HOLD_LUGGAGE,
    componentId: ADD_HOLD_BAG,
    report: analyticsEvents.addHoldLuggageEvent,
  },
  lounge: {
    screen: LOUNGE_PROMOTION,
  },
} satisfies Record<string, AddOn>;

const useAddOns = ({flightId}: SelectedFlightDTO) => {
  const navigation = useNavigation();
  return (kind: keyof typeof ADD_ONS) => () => {
    const {screen, componentId, report}: AddOn = ADD_ONS[kind];
    if (componentId) analyticsEvents.selectButtonEvent(componentId, undefined, undefined, componentId);
    goTo(navigation, SUBROUTED_MAIN_PATHS.MANAGE_BOOKING, {screen, params: {flightId}});
    report?.();
  };
};

export type ServicesTab = 'Seats' | 'Baggage' | 'Lounge';

type Props = {
  session: Partial<SessionDTO>;
  flight: SelectedFlightDTO;
  checkInFlight?: CheckInFlightDTO;
  texts: BookingDetailDTO;
  /** Outlives the section, which is drawn anew for whoever comes back from buying something. */
  chosenTab: ServicesTab;
  onChooseTab: (tab: ServicesTab) => void;
};

/** What each passenger has on a flight, and what can still be added. */
export const ServicesSection = ({session, flight, checkInFlight, texts, chosenTab, onChooseTab}: Props) => {
  const styles = useStyles(makeStyles);
  const add = useAddOns(flight);
  const isLoungeSold = useAppSelector(({remoteConfig}) => remoteConfig.data.loungeAccessEnabled);
  const routeDetails = useAppSelector(({kontentAI}) => kontentAI.routeDetails.data);
  const {data: loungeTexts, isMissing: areLoungeTextsMissing} = useTexts('bookingLoungeAccess');
  const {saleLabels} = loungeTexts;
  const {mainSection, seatSection, cabinLuggageSection, holdLuggageSection, checkInDto} = texts;
  const {products, seats, reservedFare} = flight;
  const sales = getSales(session, flight, checkInFlight, isLoungeSold);
  const isTooLate = isTooLateForAddOns(checkInFlight);
  const isLoungeShown = sales.lounge.isShown && !areLoungeTextsMissing;
  const tab = chosenTab === 'Lounge' && !isLoungeShown ? 'Seats' : chosenTab;

  const tabs = [
    {key: 'Seats', text: seatSection.seatsLabel},
    {key: 'Baggage', text: seatSection.baggagesLabel},
    ...(isLoungeShown ? [{key: 'Lounge', text: loungeTexts.lounge}] : []),
  ];

  const showCabinLuggageInfo = () => {
    const {title, explanation, underSeatLuggageRequirements, overheadLuggageRequirements} =
      cabinLuggageSection;
    showSheet(BottomSheetType.CABIN_LUGGAGE_INFO, {
      title,
      infoText: explanation,
      firstInfoArea: {
        title: underSeatLuggageRequirements.title,
        header: underSeatLuggageRequirements.requirements,
      },
      secondInfoArea: {
        title: overheadLuggageRequirements.title,
        header: overheadLuggageRequirements.requirements,
      },
    });
    analyticsEvents.selectTooltipEvent();
  };

  const fareName = saleLabels.brandedFaresCodeToTitle[reservedFare.brandedFareDisplayCode ?? ''];
  const isLoungeInFare = /^Zarik(France)?$/.test(reservedFare.brandedFareDisplayCode ?? '');
  const cabinTexts = texts.handLuggageSSRInfoAreaKontent;
  const {soldOut} = cabinLuggageSection.addCabinLuggagePage.includedAndExtraOptions;
  const isCabinSoldOut = sales.cabinLuggage.isSoldOut;

  return (
    <View style={styles.card}>
      <Text
        text={mainSection.extraServicesSectionTitle}
        accessibilityRole={AccessibilityRoles.HEADER}
        presetV2={TypographyPresetsEnum.BodyLBold}
      />
      {isTooLate && <AlertTemplates.Warning text={checkInDto.warning.cantAddAncillaries} />}
      <SegmentedButtons
        buttons={tabs}
        selectedButtonKey={tab}
        onChange={key => onChooseTab(key as ServicesTab)}
      />
      {tab === 'Seats' && (
        <SSRInfoAreaTemplates.Seat
          data={texts.seatSSRInfoAreaKontent}
          passengerList={seats.length > 0 ? seats : undefined}
          isButtonVisible={sales.seats.hasButton}
          onButtonPress={add('seats')}
          headerTestId="booking-detail-seat-section-header"
          passengerContainerTestId="booking-detail-seat-section-passenger-container"
        />
      )}
      {tab === 'Baggage' && products?.CabinLuggage && (
        <SSRInfoAreaTemplates.HandLuggage
          data={isCabinSoldOut ? {...cabinTexts, buttonLabel: soldOut} : cabinTexts}
          passengerList={products.CabinLuggage}
          isButtonVisible={sales.cabinLuggage.hasButton}
          shouldHideButtonIcon={isCabinSoldOut}
          isButtonDisabled={isCabinSoldOut}
          onButtonPress={add('cabinLuggage')}
          onPressExtraIcon={showCabinLuggageInfo}
          headerTestId="booking-detail-cabin-luggage-header"
          passengerContainerTestId="booking-detail-cabin-luggage-passenger-container"
        />
      )}
      {tab === 'Baggage' && products?.HoldLuggage && (
        <SSRInfoAreaTemplates.HoldLuggage
          data={texts.holdLuggageSSRInfoAreaKontent}
          passengerList={products.HoldLuggage}
          holdLuggageInfantInfo={holdLuggageSection.holdLuggageForBaby.description}
          holdLuggageMaximumWeightInfoText={holdLuggageSection.holdLuggageMaximumWeightInfoText}
          isButtonVisible={sales.holdLuggage.hasButton}
          onButtonPress={add('holdLuggage')}
          headerTestId="booking-detail-hold-luggage-header"
          passengerContainerTestId="booking-detail-hold-luggage-passenger-container"
        />
      )}
      {tab === 'Lounge' && (
        <SSRInfoAreaTemplates.Lounge
          data={{
            title: loungeTexts.loungeAccess,
            productSelectedText: isLoungeInFare
              ? getKontentAITextWithParameter(saleLabels.includedWithFare, {fareName})
              : saleLabels.included,
            productNotSelected: saleLabels.notIncluded,
            buttonLabel: sales.lounge.isSoldOut ? saleLabels.soldOut : saleLabels.add,
          }}
          passengerList={sales.lounge.isOpen ? (products?.Lounge ?? []) : undefined}
          babyLabel={mainSection.babyLabel}
          formattedInfoText={getKontentAITextWithParameter(loungeTexts.notAvailable, {
            airportName: getAirportNames(flight, routeDetails).departure,
          })}
          isButtonVisible={sales.lounge.hasButton}
          isButtonDisabled={sales.lounge.isSoldOut}
          onButtonPress={sales.lounge.isSoldOut ? undefined : add('lounge')}
          showInfoAlert={!sales.lounge.isOpen}
          headerTestId="booking-detail-lounge-header"
        />
      )}
    </View>
  );
};

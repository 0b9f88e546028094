import {StackActions, useNavigation} from '@react-navigation/native';
import {useState} from 'react';
import {BOUND_TYPE} from '../../common/enums';
import {GO_SHOW_PATHS} from '../../common/routeNames';
import {useTexts} from '../../content/pages/useTexts';
import {useAppDispatch, useAppSelector} from '../../core/store/hooks';
import {TotalPriceArea} from '../../ui/components/TotalPriceArea';
import {AccessibilityRoles} from '../../ui/controls/speech/AccessibilityRoles';
import {Text} from '../../ui/controls/texts/Text';
import {TypographyPresetsEnum} from '../../ui/theme/typography';
import type {FlightAvailabilityDTO, FlyAheadAvailabilityDTO} from '../convertFlyAhead';
import {setSelectedBound} from '../flyAheadSlice';
import {FlightToBeChanged} from './FlightToBeChanged';
import {FreeChangePage} from './FreeChangePage';
import {
  getCarrierCodeAndFlightNumber,
  getDepartureDateAndTime,
  getInitialSelectedBound,
  getOnlyEligible,
  getPassengerCountLabel,
  getRouteInformation,
} from './freeFlights';
import {useFreeFlights} from './useFreeFlights';

const {OUTBOUND, INBOUND} = BOUND_TYPE;

/** Asks which flight of a booking is to be changed, where there is a choice. */
const FlightToBeChangedScreen = () => {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const {flightToBeChanged: texts, accessibility, priceArea} = useTexts('goShow').data;
  const languageCode = useAppSelector(({localization}) => localization.locale.data.languageCode);
  const [chosen, setChosen] = useState<BOUND_TYPE>();

  const select = ({outbound, inbound}: FlyAheadAvailabilityDTO, type?: BOUND_TYPE) => {
    const flight = type === INBOUND ? inbound : outbound;
    if (type !== undefined && flight) dispatch(setSelectedBound({type, flight}));
  };
  const {availability, ...loading} = useFreeFlights(answer => {
    const typeOf = (bound?: FlightAvailabilityDTO) =>
      bound && (bound === answer.inbound ? INBOUND : OUTBOUND);
    setChosen(typeOf(getOnlyEligible(answer)));
    const only = typeOf(getInitialSelectedBound(answer));
    if (only === undefined || !navigation.isFocused()) return;
    select(answer, only);
    // In the place of this page: "back" leads to where the change began.
    navigation.dispatch(StackActions.replace(GO_SHOW_PATHS.FREE_FLIGHT_LIST));
  });

  const proceed = () => {
    select(availability, chosen);
    navigation.dispatch(StackActions.push(GO_SHOW_PATHS.FREE_FLIGHT_LIST));
  };
  const ways = [
    {type: OUTBOUND, bound: availability.outbound, title: texts.outboundFlight},
    {type: INBOUND, bound: availability.inbound, title: texts.inboundFlight},
  ];
  return (
    <FreeChangePage
      {...loading}
      title={texts.title}
      footer={
        <TotalPriceArea
          shouldAlwaysVisible={chosen !== undefined}
          price={{amount: 0}}
          buttonLabel={priceArea.continue}
          onPress={proceed}
        />
      }
    >
      <Text
        text={texts.selectYourFlight}
        accessibilityRole={AccessibilityRoles.HEADER}
        presetV2={TypographyPresetsEnum.BodyLBold}
      />
      {ways.map(
        ({type, bound, title}) =>
          bound && (
            <FlightToBeChanged
              key={type}
              isEnabled={bound.isEligible}
              isSelected={type === chosen}
              isInboundFlight={type === INBOUND}
              title={title}
              route={getRouteInformation(bound.flightInfo, texts.departureToDestination)}
              departureTime={getDepartureDateAndTime(bound.flightInfo.scheduledTimeDeparture, languageCode)}
              flightNumber={getCarrierCodeAndFlightNumber(bound.flightInfo)}
              passengerCountLabel={getPassengerCountLabel(bound, texts.passengers)}
              noOtherFlightAvailableThatDayLabel={texts.noOtherFlightAvailableThatDay}
              currentFlightCardAccessibilityLabel={accessibility.currentFlightCard}
              onPress={() => setChosen(type)}
            />
          ),
      )}
    </FreeChangePage>
  );
};

export default FlightToBeChangedScreen;

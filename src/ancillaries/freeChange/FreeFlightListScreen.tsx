import {useState} from 'react';
import {View} from 'react-native';
import {BOUND_TYPE} from '../../common/enums';
import {getKontentAITextWithParameter} from '../../content/elements/contentTexts';
import {useTexts} from '../../content/pages/useTexts';
import {useAppSelector} from '../../core/store/hooks';
import {ErrorGeneralInformationModal} from '../../ui/components/messages/GeneralInformationModalTemplates';
import {TotalPriceArea} from '../../ui/components/TotalPriceArea';
import {AccessibilityRoles} from '../../ui/controls/speech/AccessibilityRoles';
import {useInSpokenLanguage} from '../../ui/controls/speech/useInSpokenLanguage';
import {Text} from '../../ui/controls/texts/Text';
import {showSheet} from '../../ui/controls/windows/bottomSheets';
import {BottomSheetType} from '../../ui/controls/windows/SheetPayloads';
import {TypographyPresetsEnum} from '../../ui/theme/typography';
import type {FlyAheadFareDTO} from '../convertFlyAhead';
import {FreeChangePage} from './FreeChangePage';
import {FreeFlightSelection} from './FreeFlightSelection';
import {
  describeFare,
  getDepartureDate,
  getRouteInformation,
  getSelectableFares,
  getSelectedFare,
} from './freeFlights';
import {useFlightChange} from './useFlightChange';
import {useFreeFlights} from './useFreeFlights';

/** It may take half a minute, and the editors have no words for it. */
const IN_PROGRESS = {
  en: 'Changing your flight',
  nl: 'We wijzigen je vlucht',
  fr: 'Changement de vol en cours',
};

type HeaderProps = {
  title: string;
  titleAccessibilityLabel?: string;
  routeInformation: string;
  departureDate: string;
};

const GoShowFlightInfoHeader = ({
  title,
  titleAccessibilityLabel = title,
  routeInformation,
  departureDate,
}: HeaderProps) => (
  <View>
    <Text
      text={title}
      accessibilityRole={AccessibilityRoles.HEADER}
      accessibilityLabel={titleAccessibilityLabel}
      presetV2={TypographyPresetsEnum.BodyLBold}
    />
    <Text text={routeInformation} presetV2={TypographyPresetsEnum.BodySRegular} />
    <Text text={departureDate} presetV2={TypographyPresetsEnum.BodySRegular} />
  </View>
);

/** The flights of the day that can be taken in the place of the booked one. */
const FreeFlightListScreen = () => {
  const {freeFlightist: texts, accessibility, priceArea, errors} = useTexts('goShow').data;
  const languageCode = useAppSelector(({localization}) => localization.locale.data.languageCode);
  const type = useAppSelector(({flyAhead}) => flyAhead.selectedBound?.type ?? BOUND_TYPE.INBOUND);
  const [chosenKey, setChosenKey] = useState<string>();
  const {changeFlight, isChanging, isRefused, ...changing} = useFlightChange();
  const {availability, isLoading, failure, tryAgain} = useFreeFlights(undefined, isChanging);
  const progress = useInSpokenLanguage(IN_PROGRESS);

  const bound = type === BOUND_TYPE.OUTBOUND ? availability.outbound : availability.inbound;
  const current = getSelectedFare(bound);
  const selectable = getSelectableFares(bound);
  // A list that was read anew may no longer have it.
  const chosen = selectable.find(({journeyKey, isAvailable}) => isAvailable && journeyKey === chosenKey);
  const change = () => chosen && changeFlight({bound: type, fare: chosen});

  const confirm = () =>
    showSheet(BottomSheetType.FLIGHT_CHANGE_CONFIRMATION, {
      title: texts.flightChangeNotice,
      checkedInMessage: texts.automaticallyUncheckedMessage,
      seatAssignmentMessage: texts.changeFlightAppliedToAllPassengers,
      genericMessage: texts.changeFlightAppliedToAllPassengers,
      confirmButtonLabel: texts.confirmChange,
      cancelButtonLabel: texts.cancel,
      passengerInfo: bound?.passengerInfo,
      onConfirm: change,
    });
  const seeFlights = () => {
    changing.forgetFailure();
    tryAgain();
  };

  const describe = (fare: FlyAheadFareDTO) => ({
    ...describeFare(fare, texts.unavailabilityReasonMessages, texts.notAvailable),
    flightLabel: texts.flight,
    currentFlightLabel: texts.yourCurrentFlight,
    selectedLabel: texts.selected,
    selectableFlightCardAccessibilityLabel: accessibility.selectableFlightCard,
  });
  const route = current && {
    routeInformation: getRouteInformation(current, texts.departureToDestination),
    departureDate: getDepartureDate(current, languageCode),
  };
  const {amount, currencyCode: currency} = chosen?.price?.taxFeeTotal ?? {};
  const {title, text, primaryButtonText} = errors.somethingWentWrong;
  return (
    <>
      <FreeChangePage
        title={texts.title}
        isLoading={isLoading || isChanging}
        loadingText={isChanging ? progress : undefined}
        failure={failure}
        changeFailure={isRefused ? undefined : changing.failure}
        tryAgain={failure ? tryAgain : change}
        footer={
          <TotalPriceArea
            shouldAlwaysVisible={chosen !== undefined}
            description={priceArea.total}
            price={{amount, currency}}
            buttonLabel={priceArea.continue}
            onPress={confirm}
          />
        }
      >
        {route && (
          <>
            <GoShowFlightInfoHeader title={texts.yourCurrentFlight} {...route} />
            <FreeFlightSelection {...describe(current)} />
            <GoShowFlightInfoHeader
              title={texts.selectNewFlight}
              titleAccessibilityLabel={getKontentAITextWithParameter(accessibility.selectableFlightsTitle, {
                title: texts.selectNewFlight,
                flight_count: selectable.length,
              })}
              {...route}
            />
            {selectable.map(fare => (
              <FreeFlightSelection
                key={fare.journeyKey}
                {...describe(fare)}
                isDisabled={!fare.isAvailable}
                isSelected={fare === chosen}
                onPress={() => setChosenKey(fare.journeyKey)}
              />
            ))}
          </>
        )}
      </FreeChangePage>
      <ErrorGeneralInformationModal
        title={title}
        description={text}
        firstButtonLabel={primaryButtonText}
        isVisible={isRefused}
        handleClose={changing.forgetFailure}
        onFirstButtonPress={seeFlights}
      />
    </>
  );
};

export default FreeFlightListScreen;

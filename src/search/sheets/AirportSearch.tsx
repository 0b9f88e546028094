import {useCallback, useDeferredValue, useEffect, useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {EXTENDED_ROUTE_NAME_FOR_ANALYTICS} from '../../analytics/screens';
import {useAnalyticsEvents} from '../../analytics/useAnalyticsEvents';
import {COMPONENT_ID} from '../../common/componentIds';
import {EMPTY_STRING} from '../../common/general';
import type {AirportSelectionDTO} from '../../content/pages/searchFlight';
import {BottomSheetHeader} from '../../ui/controls/BottomSheetHeader';
import {Text} from '../../ui/controls/Text';
import {TryAgain} from '../../ui/controls/TryAgain';
import {ButtonTypesEnum} from '../../ui/controls/useButton';
import {useTryAgain} from '../../ui/controls/useTryAgain';
import type {Theme} from '../../ui/theme/createTheme';
import {SpacingPresetsEnum} from '../../ui/theme/spacing';
import {useStyles} from '../../ui/theme/ThemeProviderV2';
import {TypographyPresetsEnum} from '../../ui/theme/typography';
import type {AirportDTO} from '../convertAirports';
import {FlightSearchSectionListFlightType} from './FlightSearchSectionList';
import {FoundAirports} from './FoundAirports';
import {SearchTextInput} from './SearchTextInput';

const {Departure, Arrive} = FlightSearchSectionListFlightType;
const {flightSearch} = COMPONENT_ID;

const SHEETS = {
  [Departure]: {
    title: 'departureTitle',
    placeholder: 'departurePlaceholder',
    view: EXTENDED_ROUTE_NAME_FOR_ANALYTICS.BOOKING_ENTRY_SEARCH_DEPARTURE,
    choiceId: flightSearch.DEP_AIRPORT_SELECTION,
    closeId: flightSearch.DEP_AIRPORT_MODAL_CLOSE,
    testID: 'departure-search',
  },
  [Arrive]: {
    title: 'destinationTitle',
    placeholder: 'destinationPlaceholder',
    view: EXTENDED_ROUTE_NAME_FOR_ANALYTICS.BOOKING_ENTRY_SEARCH_DESTINATION,
    choiceId: flightSearch.DEST_AIRPORT_SELECTION,
    closeId: flightSearch.DEST_AIRPORT_MODAL_CLOSE,
    testID: 'destination-search',
  },
} as const;

const NO_AIRPORTS: readonly AirportDTO[] = [];

type Props = {
  flightType: FlightSearchSectionListFlightType;
  airports: readonly AirportDTO[];
  nearbyAirports?: readonly AirportDTO[];
  onChoose: (code: string) => void;
  handleTryAgain: () => void;
  onClose: () => void;
  isLoading: boolean;
  error?: unknown;
  kontentAIData: AirportSelectionDTO;
};

/** Lets the traveller find an airport in a list. */
export const AirportSearch = ({
  flightType,
  airports,
  nearbyAirports = NO_AIRPORTS,
  onChoose,
  handleTryAgain,
  onClose,
  isLoading,
  error,
  kontentAIData: texts,
}: Props) => {
  const styles = useStyles(makeStyles);
  const {screenViewEvent, selectButtonEvent, onScreenErrorEvent} = useAnalyticsEvents();
  const sheet = SHEETS[flightType];
  const title = texts[sheet.title];
  const {serviceErrorTitle, serviceErrorText} = texts;
  const [searchText, setSearchText] = useState(EMPTY_STRING);
  // The field answers at once, and the list when there is time.
  const wantedText = useDeferredValue(searchText);
  const isFailed = Boolean(error) && !isLoading;
  const tryAgain = useTryAgain(handleTryAgain);

  useEffect(() => screenViewEvent(sheet.view), [screenViewEvent, sheet]);

  useEffect(() => {
    if (!error) return;
    const [error_name, error_text] = [serviceErrorTitle, serviceErrorText];
    onScreenErrorEvent({error_name, error_text, error_type: 'validation'});
  }, [error, onScreenErrorEvent, serviceErrorTitle, serviceErrorText]);

  // Always the same one, or the list would be drawn together with the field.
  const choose = useCallback(
    (code: string) => {
      onChoose(code);
      selectButtonEvent(title, undefined, undefined, sheet.choiceId);
    },
    [onChoose, selectButtonEvent, title, sheet],
  );

  return (
    <View testID={`${sheet.testID}-list-container`} style={styles.content}>
      <View style={styles.top}>
        <BottomSheetHeader title={title} onClose={onClose} componentId={sheet.closeId} />
        <SearchTextInput
          testID={`${sheet.testID}-text-input`}
          searchText={searchText}
          placeholder={texts[sheet.placeholder]}
          onValueChange={setSearchText}
          onClear={() => setSearchText(EMPTY_STRING)}
        />
      </View>
      {isFailed ? (
        <>
          <Text
            text={texts.searchResultLabel}
            presetV2={TypographyPresetsEnum.BodyMBold}
            extraStyle={styles.label}
          />
          <TryAgain
            {...tryAgain}
            title={serviceErrorTitle}
            text={serviceErrorText}
            buttonLabel={texts.tryAgainButtonText}
            buttonType={ButtonTypesEnum.Secondary}
            componentId={flightSearch.ERROR_TRY_AGAIN}
          />
        </>
      ) : (
        <FoundAirports
          searchText={wantedText}
          flightType={flightType}
          airports={airports}
          nearbyAirports={nearbyAirports}
          onChoose={choose}
          isLoading={isLoading}
          kontentAIData={texts}
        />
      )}
    </View>
  );
};

const makeStyles = ({spacing}: Theme) =>
  StyleSheet.create({
    content: {flex: 1, paddingTop: spacing[SpacingPresetsEnum.SP6]},
    top: {
      paddingHorizontal: spacing[SpacingPresetsEnum.SP6],
      paddingBottom: spacing[SpacingPresetsEnum.SP2],
    },
    label: {
      paddingTop: spacing[SpacingPresetsEnum.SP4],
      paddingHorizontal: spacing[SpacingPresetsEnum.SP6],
    },
  });

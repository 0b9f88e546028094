import {useDeferredValue, useEffect, useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {useAnalyticsEvents} from '../../analytics/useAnalyticsEvents';
import {COMPONENT_ID} from '../../common/componentIds';
import {EMPTY_STRING} from '../../common/general';
import {TryAgain} from '../../ui/controls/buttons/TryAgain';
import {ButtonTypesEnum} from '../../ui/controls/buttons/useButton';
import {useTryAgain} from '../../ui/controls/buttons/useTryAgain';
import type {Theme} from '../../ui/theme/createTheme';
import {SpacingPresetsEnum} from '../../ui/theme/spacing';
import {useStyles} from '../../ui/theme/ThemeProviderV2';
import {SectionTitle} from './FlightSearchSectionList';
import {FoundAirports, type FoundAirportsProps} from './FoundAirports';
import {SearchTextInput} from './SearchTextInput';

export type AirportSearchProps = Omit<FoundAirportsProps, 'searchText'> & {
  placeholder: string;
  error?: unknown;
  handleTryAgain: () => void;
  testID: string;
};

/** Lets the traveller find an airport in a list. */
export const AirportSearch = ({placeholder, error, handleTryAgain, testID, ...list}: AirportSearchProps) => {
  const styles = useStyles(makeStyles);
  const {onScreenErrorEvent} = useAnalyticsEvents();
  const {serviceErrorTitle, serviceErrorText, searchResultLabel, tryAgainButtonText} = list.kontentAIData;
  const [searchText, setSearchText] = useState(EMPTY_STRING);
  // The field answers at once, and the list when there is time.
  const wantedText = useDeferredValue(searchText);
  const tryAgain = useTryAgain(handleTryAgain);

  useEffect(() => {
    if (!error) return;
    const [error_name, error_text] = [serviceErrorTitle, serviceErrorText];
    onScreenErrorEvent({error_name, error_text, error_type: 'technical'});
  }, [error, onScreenErrorEvent, serviceErrorTitle, serviceErrorText]);

  return (
    <>
      <View style={styles.field}>
        <SearchTextInput
          testID={testID}
          searchText={searchText}
          placeholder={placeholder}
          onValueChange={setSearchText}
          onClear={() => setSearchText(EMPTY_STRING)}
        />
      </View>
      {error && !list.isLoading ? (
        <>
          <SectionTitle title={searchResultLabel} />
          <TryAgain
            {...tryAgain}
            title={serviceErrorTitle}
            text={serviceErrorText}
            buttonLabel={tryAgainButtonText}
            buttonType={ButtonTypesEnum.Secondary}
            componentId={COMPONENT_ID.flightSearch.ERROR_TRY_AGAIN}
          />
        </>
      ) : (
        <FoundAirports {...list} searchText={wantedText} />
      )}
    </>
  );
};

const makeStyles = ({spacing}: Theme) =>
  StyleSheet.create({
    field: {
      paddingHorizontal: spacing[SpacingPresetsEnum.SP6],
      paddingBottom: spacing[SpacingPresetsEnum.SP2],
    },
  });

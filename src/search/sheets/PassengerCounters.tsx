import {StyleSheet, View} from 'react-native';
import {reportPress} from '../../analytics/reportPress';
import {COMPONENT_ID} from '../../common/componentIds';
import type {PassengerCounts} from '../../common/passengerCounts';
import type {PassengerSelectionDTO} from '../../content/pages/searchFlight';
import {Counter} from '../../ui/controls/fields/Counter';
import type {Theme} from '../../ui/theme/createTheme';
import {SpacingPresetsEnum} from '../../ui/theme/spacing';
import {useStyles} from '../../ui/theme/ThemeProviderV2';
import {PassengerKeysEnum} from '../useBooking';

const {flightSearch} = COMPONENT_ID;

const ROWS = [
  {
    passengerKey: PassengerKeysEnum.Adult,
    count: 'adultCount',
    least: 1,
    label: 'adultsLabel',
    info: 'adultsInfo',
    id: 'adult',
    rowId: 'adult',
    lessId: flightSearch.PASSENGER_MINUS_ADULT,
    moreId: flightSearch.PASSENGER_PLUS_ADULT,
  },
  {
    passengerKey: PassengerKeysEnum.Child,
    count: 'childCount',
    least: 0,
    label: 'childrenLabel',
    info: 'childrenInfo',
    id: 'child',
    rowId: 'children',
    lessId: flightSearch.PASSENGER_MINUS_CHILDREN,
    moreId: flightSearch.PASSENGER_PLUS_CHILDREN,
  },
  {
    passengerKey: PassengerKeysEnum.Infant,
    count: 'infantCount',
    least: 0,
    label: 'infantsLabel',
    info: 'infantsInfo',
    id: 'infant',
    rowId: 'infant',
    lessId: flightSearch.PASSENGER_MINUS_INFANT,
    moreId: flightSearch.PASSENGER_PLUS_INFANT,
  },
] as const;

type Props = {
  passengerCounts: PassengerCounts;
  onDecrementPassengerCount: (passengerKey: PassengerKeysEnum) => void;
  onIncrementPassengerCount: (passengerKey: PassengerKeysEnum) => void;
  isTotalCountReached: boolean;
  isInfantDisabled: boolean;
  kontentAIData: PassengerSelectionDTO;
};

export const PassengerCounters = ({
  passengerCounts,
  onDecrementPassengerCount,
  onIncrementPassengerCount,
  isTotalCountReached,
  isInfantDisabled,
  kontentAIData: texts,
}: Props) => {
  const styles = useStyles(makeStyles);
  return (
    <View style={styles.rows}>
      {ROWS.map(({passengerKey, count, least, label, info, id, rowId, lessId, moreId}) => (
        <View key={id} testID={`booking-entry-passenger-selecter-${rowId}-container`}>
          <Counter
            title={texts[label]}
            description={texts[info]}
            count={passengerCounts[count]}
            decrementDisabled={passengerCounts[count] <= least}
            incrementDisabled={
              passengerKey === PassengerKeysEnum.Infant ? isInfantDisabled : isTotalCountReached
            }
            onDecrement={() => {
              onDecrementPassengerCount(passengerKey);
              reportPress('less', lessId);
            }}
            onIncrement={() => {
              onIncrementPassengerCount(passengerKey);
              reportPress('more', moreId);
            }}
            counterDecrementTestId={`passenger-counter-decrement-${id}`}
            counterIncrementTestId={`passenger-counter-increment-${id}`}
          />
        </View>
      ))}
    </View>
  );
};

const makeStyles = ({spacing}: Theme) => StyleSheet.create({rows: {gap: spacing[SpacingPresetsEnum.SP6]}});

import {memo, type Ref} from 'react';
import type {View} from 'react-native';
import {shallowEqual} from 'react-redux';
import {pageGrid} from '../../../platform/pageGrid';
import {Touchable} from '../../controls/buttons/Touchable';
import {Text} from '../../controls/texts/Text';
import {useStyles} from '../../theme/ThemeProviderV2';
import {TypographyPresetsEnum} from '../../theme/typography';
import {makeCalendarTheme} from './calendarTheme';
import type {ListedDay} from './listedMonths';

const testIDs = {container: 'calendar-day-touchable-opacity', text: 'calendar-day-text'};

/** A day as the month list hands it to its cell. */
export type DayRecord = ListedDay & {
  isStartDate: boolean;
  isEndDate: boolean;
  isDisabled: boolean;
  /** Where the keyboard is, or comes in. */
  isReached: boolean;
};

type Props = {day: DayRecord; onPress: (day: DayRecord) => void; ref?: Ref<View>};

const Day = ({day, onPress, ref}: Props) => {
  const styles = useStyles(makeCalendarTheme);
  const {date, name, isStartDate, isEndDate, isDisabled, isReached} = day;
  const isChosen = isStartDate || isEndDate;
  return (
    <Touchable
      ref={ref}
      testID={testIDs.container}
      accessibilityLabel={name}
      accessibilityState={{selected: isChosen || undefined, disabled: isDisabled}}
      disabled={isDisabled}
      onPress={() => onPress(day)}
      style={[
        styles.day,
        isChosen && styles.chosenDay,
        isStartDate && styles.startDate,
        isEndDate && styles.endDate,
      ]}
      {...pageGrid.button(isReached)}
    >
      <Text
        accessible={false}
        testID={testIDs.text}
        text={date.getDate().toString()}
        presetV2={TypographyPresetsEnum.BodySBold}
        extraStyle={[isDisabled && styles.dayOutOfRangeTextStyle, isChosen && styles.chosenDayText]}
      />
    </Touchable>
  );
};

/** Drawn again only when something about its day has changed: a hundred of them are in the list at a time. */
export const CalendarDay = memo(
  Day,
  (last, next) => last.onPress === next.onPress && shallowEqual(last.day, next.day),
);

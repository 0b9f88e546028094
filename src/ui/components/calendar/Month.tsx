/*
 * Draws one month as a title and a grid of weeks, placed at the offset that was worked out for it
 * in the list. The weeks follow from the month and the locale, and each day in them is joined with
 * the chosen, allowed and reached days to make the record for its cell. Days are compared as
 * "yyyy-MM-dd" texts, whose alphabetical order is also their order in time.
 */
import {memo, type Ref, useId, useMemo} from 'react';
import {View} from 'react-native';
import {LANGUAGE} from '../../../common/localeTags';
import {pageGrid} from '../../../platform/pageGrid';
import {AccessibilityRoles} from '../../controls/speech/AccessibilityRoles';
import {Text} from '../../controls/texts/Text';
import {useStyles} from '../../theme/ThemeProviderV2';
import {TypographyPresetsEnum} from '../../theme/typography';
import {CalendarDay, type DayRecord} from './CalendarDay';
import {makeCalendarTheme} from './calendarTheme';
import {getMonthTitle, getWeeks, type ListedMonth} from './listedMonths';

/** Said of the days within a trip. The CMS has no words for it. */
const BETWEEN: Record<LANGUAGE, string> = {
  [LANGUAGE.EN]: 'between the chosen dates',
  [LANGUAGE.NL]: 'tussen de gekozen data',
  [LANGUAGE.FR]: 'entre les dates choisies',
};

/**
 * An empty day stands for none. When a single day is chosen, the list passes it as both the start
 * and the end.
 */
type Props = {
  month: ListedMonth;
  locale: LANGUAGE;
  earliestDay: string;
  latestDay: string;
  startDay: string;
  endDay: string;
  /** Empty in all months but one. */
  reachedDay: string;
  /**
   * All months get the same ref, but only the cell of the reached day takes it, so that the focus
   * can be moved there.
   */
  reachedCell: Ref<View>;
  /**
   * Has to stay the same function between renders, or the memo here and the one around each cell
   * would no longer spare any work.
   */
  onDayPress: (day: DayRecord) => void;
};

export const Month = memo(
  ({month, locale, earliestDay, latestDay, startDay, endDay, reachedDay, reachedCell, onDayPress}: Props) => {
    const styles = useStyles(makeCalendarTheme);
    // Ties the grid to its title. Several months can be mounted at once, so a fixed id would occur
    // twice.
    const titleId = useId();
    // The list keeps its month objects in state, so the names and dates are worked out once for as
    // long as the locale stays.
    const weeks = useMemo(() => getWeeks(month, locale), [month, locale]);
    return (
      <View style={[styles.month, {top: month.top}]}>
        <View style={styles.monthTitle}>
          <Text
            id={titleId}
            text={getMonthTitle(month, locale)}
            accessibilityRole={AccessibilityRoles.HEADER}
            presetV2={TypographyPresetsEnum.BodyMBold}
            extraStyle={styles.monthTitleTextStyle}
          />
        </View>
        <View {...pageGrid.grid(titleId)}>
          {weeks.map((days, week) => (
            // biome-ignore lint/suspicious/noArrayIndexKey: a week is nothing but its place in the month.
            <View key={week} {...pageGrid.row} style={styles.week}>
              {days.map((day, weekday) => {
                // biome-ignore lint/suspicious/noArrayIndexKey: so is a gap.
                if (!day) return <View key={weekday} {...pageGrid.cell} style={styles.dayContainerStyle} />;
                const {id, name} = day;
                // Both ends are left out: from 2027-06-01 to 2027-06-04 only the 2nd and 3rd are
                // between. An empty start sorts before every id, so without the first check all
                // days before the end would be marked.
                const isBetween = startDay !== '' && startDay < id && id < endDay;
                const isReached = id === reachedDay;
                return (
                  <View
                    key={id}
                    {...pageGrid.cell}
                    style={[styles.dayContainerStyle, isBetween && styles.activeDayContainerStyle]}
                  >
                    <CalendarDay
                      ref={isReached ? reachedCell : undefined}
                      day={{
                        ...day,
                        name: isBetween ? `${name}, ${BETWEEN[locale]}` : name,
                        isStartDate: id === startDay,
                        isEndDate: id === endDay,
                        isDisabled: id < earliestDay || id > latestDay,
                        isReached,
                      }}
                      onPress={onDayPress}
                    />
                  </View>
                );
              })}
            </View>
          ))}
        </View>
      </View>
    );
  },
);

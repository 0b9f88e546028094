import {
  type Ref,
  useCallback,
  useEffect,
  useImperativeHandle,
  useLayoutEffect,
  useRef,
  useState,
} from 'react';
import {ScrollView, View} from 'react-native';
import type {LANGUAGE} from '../../../common/localeTags';
import {pageGrid} from '../../../platform/pageGrid';
import {useStyles} from '../../theme/ThemeProviderV2';
import type {DayRecord} from './CalendarDay';
import {makeCalendarTheme} from './calendarTheme';
import {getLatestDay, getListedMonthIndex, getListedMonths} from './listedMonths';
import {Month} from './Month';
import {useNearMonths} from './useNearMonths';
import {useReachedDay} from './useReachedDay';
import {WeekdayNames} from './WeekdayNames';

export type MonthListHandle = {scrollToDay: (dayText: string) => void};

type Props = {
  ref?: Ref<MonthListHandle>;
  locale: LANGUAGE;
  /** No day before it can be chosen. Days are "yyyy-MM-dd", and an empty text is none. */
  earliestDay: string;
  startDay: string;
  endDay?: string;
  /** The list opens at its month. */
  openingDay?: string;
  onDayPress: (day: DayRecord) => void;
};

/** The current month and the 17 after it. Only those in sight and next to it are drawn. */
export const MonthList = ({
  ref,
  locale,
  earliestDay,
  startDay,
  endDay = '',
  openingDay = '',
  onDayPress,
}: Props) => {
  const styles = useStyles(makeCalendarTheme);
  const [months] = useState(getListedMonths);
  const [latestDay] = useState(getLatestDay);
  const [openingIndex] = useState(() => getListedMonthIndex(openingDay));
  const {isNear, onLayout, onScroll} = useNearMonths(months, openingIndex);
  const {reachedDay, reachedCell, reach, moveWith} = useReachedDay(
    earliestDay,
    latestDay,
    endDay || startDay,
  );
  const reachedIndex = getListedMonthIndex(reachedDay);

  const list = useRef<ScrollView>(null);
  const scrollTo = useCallback(
    (index: number) => list.current?.scrollTo({y: months[index]?.top, animated: false}),
    [months],
  );
  // A phone opens the list at its offset, a page has to be scrolled.
  useLayoutEffect(() => {
    if (openingIndex > 0) scrollTo(openingIndex);
  }, [scrollTo, openingIndex]);
  useImperativeHandle(ref, () => ({scrollToDay: dayText => scrollTo(getListedMonthIndex(dayText))}), [
    scrollTo,
  ]);

  const pressDay = (day: DayRecord) => {
    reach(day.id);
    onDayPress(day);
  };
  // The cells keep one handler, or each press would draw all of them again.
  const latestPressDay = useRef(pressDay);
  useEffect(() => {
    latestPressDay.current = pressDay;
  });
  const pressCell = useCallback((day: DayRecord) => latestPressDay.current(day), []);

  return (
    <View style={styles.list}>
      <WeekdayNames locale={locale} />
      <ScrollView
        ref={list}
        contentOffset={{x: 0, y: months[openingIndex]?.top ?? 0}}
        onLayout={onLayout}
        onScroll={onScroll}
        scrollEventThrottle={16}
        showsVerticalScrollIndicator={false}
        contentContainerStyle={[styles.padding, styles.end]}
      >
        <View style={[styles.column, {height: months.at(-1)?.bottom}]} {...pageGrid.keys(moveWith)}>
          {months.map(
            (month, index) =>
              // The tab key needs a day to come to, however far the list was scrolled.
              (isNear(index) || index === reachedIndex) && (
                <Month
                  key={month.top}
                  month={month}
                  locale={locale}
                  earliestDay={earliestDay}
                  latestDay={latestDay}
                  startDay={startDay}
                  endDay={endDay || startDay}
                  reachedDay={index === reachedIndex ? reachedDay : ''}
                  reachedCell={reachedCell}
                  onDayPress={pressCell}
                />
              ),
          )}
        </View>
      </ScrollView>
    </View>
  );
};

import {addMonths} from 'date-fns/addMonths';
import {endOfMonth} from 'date-fns/endOfMonth';
import {format} from 'date-fns/format';
import {getDaysInMonth} from 'date-fns/getDaysInMonth';
import {lightFormat} from 'date-fns/lightFormat';
import {min} from 'date-fns/min';
import {parseISO} from 'date-fns/parseISO';
import {setDate} from 'date-fns/setDate';
import {startOfMonth} from 'date-fns/startOfMonth';
import {
  CALENDAR_SHOWN_MAX_MONTHS,
  calculateMonthIndex,
  DEFAULT_BBL_DATE_FORMAT,
  getDateLocaleFromLanguageCode,
  getMaxDateForCalendar,
} from '../../../common/dates';

// Days are dates of the phone's own time zone here, and their texts ("yyyy-MM-dd") are compared.

export const DAYS_OF_WEEK = 7;
export const TITLE_HEIGHT = 56;
export const WEEK_HEIGHT = 52;

export const toDayText = (date: Date) => lightFormat(date, DEFAULT_BBL_DATE_FORMAT);

export type ListedMonth = {firstDay: Date; weekCount: number; top: number; bottom: number};

const countDaysBefore = (firstDay: Date) => (firstDay.getDay() + 6) % DAYS_OF_WEEK;

/** The current month and those after it, each with its place in the list. */
export const getListedMonths = () => {
  const currentMonth = startOfMonth(new Date());
  let bottom = 0;
  return Array.from({length: CALENDAR_SHOWN_MAX_MONTHS}, (_, index): ListedMonth => {
    const firstDay = addMonths(currentMonth, index);
    const weekCount = Math.ceil((countDaysBefore(firstDay) + getDaysInMonth(firstDay)) / DAYS_OF_WEEK);
    const top = bottom;
    bottom += TITLE_HEIGHT + weekCount * WEEK_HEIGHT;
    return {firstDay, weekCount, top, bottom};
  });
};

/** The last day that can be chosen: the calendar's own may roll over into a month that is not listed. */
export const getLatestDay = () => {
  const lastMonth = addMonths(new Date(), CALENDAR_SHOWN_MAX_MONTHS - 1);
  return toDayText(min([getMaxDateForCalendar(), endOfMonth(lastMonth)]));
};

/** The first month for a day before it or for none, the last one for a day after it. */
export const getListedMonthIndex = (dayText: string) => {
  const index = calculateMonthIndex(parseISO(dayText)) || 0;
  return Math.min(Math.max(index, 0), CALENDAR_SHOWN_MAX_MONTHS - 1);
};

export type ListedDay = {
  /** "yyyy-MM-dd" */
  id: string;
  date: Date;
  /** As a screen reader says it. */
  name: string;
};

// From Monday, as the calendar library counts them.
const WEEKDAYS = [1, 2, 3, 4, 5, 6, 0] as const;

export const getWeekdayNames = (languageCode: string, width: 'short' | 'wide') => {
  const {localize} = getDateLocaleFromLanguageCode(languageCode);
  return WEEKDAYS.map(day => localize.day(day, {width}));
};

const getMonthName = ({firstDay}: ListedMonth, languageCode: string) =>
  format(firstDay, 'MMMM yyyy', {locale: getDateLocaleFromLanguageCode(languageCode)});

export const getMonthTitle = (month: ListedMonth, languageCode: string) => {
  const name = getMonthName(month, languageCode);
  return name.charAt(0).toUpperCase() + name.slice(1);
};

/** Weeks from Monday to Sunday, with gaps where the neighbouring months are. */
export const getWeeks = (month: ListedMonth, languageCode: string) => {
  const {firstDay, weekCount} = month;
  const [daysBefore, dayCount] = [countDaysBefore(firstDay), getDaysInMonth(firstDay)];
  const monthId = format(firstDay, 'yyyy-MM');
  const monthName = getMonthName(month, languageCode);
  const weekdayNames = getWeekdayNames(languageCode, 'wide');
  return Array.from({length: weekCount}, (_, week) =>
    weekdayNames.map((weekdayName, weekday): ListedDay | undefined => {
      const day = week * DAYS_OF_WEEK + weekday - daysBefore + 1;
      if (day < 1 || day > dayCount) return undefined;
      const id = `${monthId}-${day.toString().padStart(2, '0')}`;
      return {id, date: setDate(firstDay, day), name: `${weekdayName} ${day} ${monthName}`};
    }),
  );
};

import {TZDateMini} from '@date-fns/tz/date/mini';
import {format} from 'date-fns/format';
import type {Locale} from 'date-fns/locale';
import {enGB} from 'date-fns/locale/en-GB';
import {fr} from 'date-fns/locale/fr';
import {nl} from 'date-fns/locale/nl';
import {parseISO} from 'date-fns/parseISO';
import {startOfDay} from 'date-fns/startOfDay';
import {EMPTY_STRING, MIDDLE_DASH, SPACE, timezonePattern} from './general';
import {LANGUAGE} from './localeTags';

export const DEFAULT_DATE_FORMAT = 'dd MMM yyyy';
export const DEFAULT_PROFILE_DATE_FORMAT = 'dd/MM/yyyy';
export const DEFAULT_ANALYTICS_DATE_FORMAT = 'dd-MM-yyyy';
export const FRENCH_DATE_FORMAT = 'E dd MMM';
export const DEFAULT_BBL_DATE_FORMAT = 'yyyy-MM-dd';
export const DEFAULT_DATE_AND_TIME_FORMAT = 'dd_MMM_yyyy_HH_mm_ss';
export const DAY_MONTH_FORMAT = 'dd MMM';
export const DAY_MONTH_FULL_FORMAT = 'dd MMMM';
export const DEFAULT_DATE_FORMAT_WITH_TIMEZONE = "yyyy-MM-dd'T'HH:mm:ssXXX";
export const DEFAULT_OFFSET = '+00:00';
export const DEFAULT_DURATION_FORMAT = '00:00';
export const DAY_MONTH_YEAR_FORMAT_WITH_TIME = 'dd MMMM yyyy, HH:mm';
export const DAY_MONTH_YEAR_FORMAT = 'dd MMMM yyyy';
export const HOUR_MINUTE_FORMAT = 'HH:mm';
export const DATE_SUFFIX = 'T12:00:00Z';
export const TIME_FORMAT = 'HH:mm:ss';
export const CALENDAR_SHOWN_MAX_MONTHS = 18;
export const DEFAULT_NOT_AVAILABLE = -1;
export const DEFAULT_LOCALE = enGB;

const MILLISECONDS_OF_DAY = 24 * 60 * 60 * 1000;
const dayTextPattern = /^\d{4}-\d{2}-\d{2}$/;
const LOCALES: Partial<Record<string, Locale>> = {[LANGUAGE.FR]: fr, [LANGUAGE.NL]: nl};

/** An ISO 8601 text, a day text ("yyyy-MM-dd") or a moment. */
export type DateInput = string | Date;

/** A day text is that day everywhere: midnight UTC, which is also where moments are shown. */
const toMoment = (value: DateInput) => {
  if (typeof value !== 'string') return value;
  return dayTextPattern.test(value) ? new Date(value) : parseISO(value);
};

const isReadable = (date: Date) => !Number.isNaN(date.getTime());

export const getDateLocaleFromLanguageCode = (languageCode?: string): Locale =>
  LOCALES[languageCode ?? EMPTY_STRING] ?? DEFAULT_LOCALE;

/** The offset written at the end of a text; everything else is shown in UTC. */
export const getOffset = (value: DateInput) =>
  (typeof value === 'string' && value.match(timezonePattern)?.[0]) || DEFAULT_OFFSET;

export const formatDateWithOffset = (
  value: DateInput,
  offset: string,
  pattern = DEFAULT_DATE_FORMAT_WITH_TIMEZONE,
  locale: Locale = DEFAULT_LOCALE,
) => {
  const moment = toMoment(value);
  return isReadable(moment)
    ? format(new TZDateMini(moment.getTime(), offset), pattern, {locale})
    : EMPTY_STRING;
};

export const getCurrentTimeWithOffset = (offset: string) => formatDateWithOffset(new Date(), offset);

export const getStartOfDayString = (value: DateInput) => {
  const text = typeof value === 'string' ? value : value.toISOString();
  const offset = text.match(/([+-]\d{2}:?\d{2}|Z)$/)?.[0] ?? 'Z';
  return `${text.split('T')[0]}T00:00:00.000${offset}`;
};

/** A date-time text shows in its own offset, wherever the phone is; a moment shows in UTC. */
export function convertDateToSpecificFormat(
  value: DateInput,
  pattern?: string,
  languageCode?: string,
): string;
export function convertDateToSpecificFormat(
  value: DateInput | undefined,
  pattern?: string,
  languageCode?: string,
): string | undefined;
export function convertDateToSpecificFormat(value?: DateInput, pattern?: string, languageCode?: string) {
  if (!value) return value;
  const locale = getDateLocaleFromLanguageCode(languageCode);
  return formatDateWithOffset(value, getOffset(value), pattern || DEFAULT_DATE_FORMAT, locale);
}

export const convertDateToSpecificFormatWithoutNormalize = convertDateToSpecificFormat;

export const convertISODateToSpecificFormat = (text: string, languageCode?: string, pattern?: string) =>
  convertDateToSpecificFormat(text, pattern, languageCode);

/** In the phone's own time zone. */
export const convertISODateToSpecificFormatWithoutOffset = (
  text: string,
  languageCode?: string,
  pattern = DEFAULT_DATE_FORMAT,
) => {
  const date = text ? parseISO(text) : undefined;
  if (!date || !isReadable(date)) return text;
  return format(date, pattern, {locale: getDateLocaleFromLanguageCode(languageCode)});
};

/** French has its own order; every other language shows English names here. */
export const getTextDate = (text?: string, languageCode?: string) => {
  if (!text) return EMPTY_STRING;
  if (languageCode !== LANGUAGE.FR) return convertDateToSpecificFormat(text);
  const date = convertDateToSpecificFormat(text, FRENCH_DATE_FORMAT, languageCode);
  return date.charAt(0).toUpperCase() + date.slice(1);
};

export const getRangeOfDates = (
  start?: DateInput,
  end?: DateInput,
  isRange = false,
  languageCode?: string,
) => {
  const [from, to] = [start, end].map(
    date => convertDateToSpecificFormat(date, DAY_MONTH_FORMAT, languageCode) ?? EMPTY_STRING,
  ) as [string, string];
  if (!isRange && from === to) return from;
  return from && to ? [from, MIDDLE_DASH, to].join(SPACE) : from || to;
};

/** The time as it is written in a text, without any conversion. */
export const getTime = (value?: DateInput) => {
  if (!value) return EMPTY_STRING;
  const text = typeof value === 'string' ? value : value.toISOString();
  return text.split('T')[1]?.split(/[+-]/)[0]?.slice(0, HOUR_MINUTE_FORMAT.length) ?? EMPTY_STRING;
};

/** "02:35" is 2h 35m. */
export const formatTime = (duration?: string) => {
  if (!duration) return EMPTY_STRING;
  const [hours = 0, minutes = 0] = duration.split(':').map(Number);
  return `${hours > 0 ? `${hours}h ` : EMPTY_STRING}${minutes}m`;
};

export const isGivenDatePast = (text: string) => parseISO(text).getTime() < Date.now();

export const getValidFutureOrCurrentDate = (text: string, pattern = DEFAULT_BBL_DATE_FORMAT) =>
  convertDateToSpecificFormat(isGivenDatePast(text) ? new Date() : text, pattern);

/**
 * Midnight UTC of the day that was read; an invalid date for a text that does not fit. The pattern is one of
 * "dd", "MM" and "yyyy": the library's own reader knows all others too, and weighs more than the rest of it.
 */
export const convertFormattedStringToDateObject = (text: string, pattern: string) => {
  const read = (part: string) => text.slice(pattern.indexOf(part), pattern.indexOf(part) + part.length);
  const [day = '', month = '', year = ''] = ['dd', 'MM', 'yyyy'].map(read);
  const isWhole = pattern.replace('dd', day).replace('MM', month).replace('yyyy', year) === text;
  const date = new Date(`${year}-${month}-${day}T00:00:00Z`);
  // The thirtieth of February would be one of March.
  const isDay = isReadable(date) && date.toISOString().startsWith(`${year}-${month}-${day}`);
  return isWhole && isDay ? date : new Date(Number.NaN);
};

export const createUTCDateFromString = (dayText: string) => new Date(`${dayText}${DATE_SUFFIX}`);

export const getDate = (dayText: string) => createUTCDateFromString(dayText).getUTCDate();

export const getCurrentUTCDate = () => new Date();

export const getCurrentTimestamp = () => Date.now().toString();

/**
 * Today's date where the value was written. Its offset may not hold there yet, or no longer, when the clocks
 * change in between: a phone that goes by the same clock knows the day by itself.
 */
const getTodayAt = (value: DateInput) => {
  const [moment, offset] = [toMoment(value), getOffset(value)];
  return isReadable(moment) && format(moment, 'xxx') === offset
    ? format(new Date(), DEFAULT_BBL_DATE_FORMAT)
    : formatDateWithOffset(new Date(), offset, DEFAULT_BBL_DATE_FORMAT);
};

/** Whole days from today to the day of the value, both where the value was written. */
export const getDifferenceInDays = (value: DateInput) => {
  const [day = EMPTY_STRING] = getStartOfDayString(value).split('T');
  return Math.trunc((Date.parse(day) - Date.parse(getTodayAt(value))) / MILLISECONDS_OF_DAY) || 0;
};

export const getRemainingCheckInDays = (value: DateInput) => {
  const days = getDifferenceInDays(value);
  return days >= 0 ? days : DEFAULT_NOT_AVAILABLE;
};

export const getDifferenceInMilliseconds = (date: Date) => Date.now() - date.getTime();

/** As the days of a flight search are kept: midnight in UTC, of the day that it is where the traveller is. */
export const getToday = () => new Date(format(new Date(), DEFAULT_BBL_DATE_FORMAT));

/** True also for the same day; times of day do not count. */
export const isFirstDateBeforeSecondDate = (first: Date, second: Date) =>
  startOfDay(first) <= startOfDay(second);

/** Sorts the list itself. What has no date comes first. */
export const sortDates = <Key extends string, Item extends Record<Key, DateInput>>(
  list: Item[],
  field: Key,
  isDescending = false,
) => {
  const direction = isDescending ? -1 : 1;
  const toTime = (item: Item) => toMoment(item[field]).getTime() || 0;
  return list.sort((a, b) => direction * (toTime(a) - toTime(b)));
};

/** A day that the last month lacks rolls over into the next one. */
export const getMaxDateForCalendar = () => {
  const date = new Date();
  date.setMonth(date.getMonth() + CALENDAR_SHOWN_MAX_MONTHS - 1);
  return date;
};

export const calculateMonthIndex = (value: DateInput) => {
  const [date, now] = [toMoment(value), new Date()];
  return date.getMonth() - now.getMonth() + 12 * (date.getFullYear() - now.getFullYear());
};

export const getCurrentMonth = () => new Date().getMonth() + 1;

const twoDigits = (value: number) => value.toString().padStart(2, '0');

export const getCurrentMonthAsString = () => twoDigits(getCurrentMonth());

export const getCurrentYear = () => new Date().getFullYear();

export type DateOption = {label: string; value: string; disabled?: boolean};

const toOption = (text: string): DateOption => ({label: text, value: text});

export const generateMonthsDropdownOptions = (count: number) =>
  Array.from({length: count}, (_, index) => toOption(twoDigits(index + 1)));

export const generateMonthsDropdownOptionsAccordingToYear = (year: number | string) => {
  const months = generateMonthsDropdownOptions(12);
  if (Number(year) !== getCurrentYear()) return months;
  return months.map(month => ({
    ...month,
    disabled: isCurrentMonthGreaterThanExpiryMonth(Number(month.value)),
  }));
};

export const generateYearsDropdownOptions = (count: number) =>
  Array.from({length: count}, (_, index) => toOption((getCurrentYear() + index).toString()));

export const isCurrentMonthGreaterThanExpiryMonth = (month: number) => getCurrentMonth() > month;

/*
 * Gathers the date checks and texts that the calendar and its forms share. The rules are plain
 * functions made once, and only the current day is read from the clock at each call.
 */
import {isSameDay} from 'date-fns/isSameDay';
import {parseISO} from 'date-fns/parseISO';
import {
  convertISODateToSpecificFormatWithoutOffset,
  type DateInput,
  isFirstDateBeforeSecondDate,
} from '../../../common/dates';
import {LANGUAGE} from '../../../common/localeTags';
import {toDayText} from './listedMonths';

const DMY_LONG = 'd MMM yyyy';

/**
 * A text without a time is read as local midnight, where the Date constructor would take it as UTC
 * and could land on another day.
 */
const toDate = (value: DateInput) => (typeof value === 'string' ? parseISO(value) : value);

/** True also for the same day. */
const isInOrder = (first: DateInput, second: DateInput) =>
  isFirstDateBeforeSecondDate(toDate(first), toDate(second));

/**
 * Today matters only when no return day is given.
 */
const checkDepartureDayIsValid = (departure: DateInput, returnDay?: DateInput) =>
  returnDay === undefined ? isInOrder(new Date(), departure) : isInOrder(departure, returnDay);

const rules = {
  checkIsSameDay: (first: DateInput, second: DateInput) => isSameDay(toDate(first), toDate(second)),
  checkReturnDayIsValid: isInOrder,
  checkDepartureDayIsValid,
  checkDatesAreValid: isInOrder,
  // Negates the order check instead of testing for the reverse, so an empty or unreadable day
  // counts as invalid too.
  isDatesInvalid: (departure: DateInput, returnDay: DateInput, isRoundTrip: boolean) =>
    !(isRoundTrip ? isInOrder(departure, returnDay) : checkDepartureDayIsValid(departure)),
  formatDateAsDMY: (dayText: string, languageCode?: string) =>
    convertISODateToSpecificFormatWithoutOffset(dayText, languageCode, DMY_LONG),
  getLocaleFromLanguageCode: (languageCode?: string) =>
    languageCode === LANGUAGE.FR || languageCode === LANGUAGE.NL ? languageCode : LANGUAGE.EN,
};

/** Compares by calendar day of the phone. What is no date is neither before nor after anything. */
export const useDateSelector = () => ({...rules, currentDay: toDayText(new Date())});

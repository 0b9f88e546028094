import {convertDateToSpecificFormat, DAY_MONTH_FULL_FORMAT} from '../../../common/dates';
import {EMPTY_STRING} from '../../../common/general';

/** The day of a date with the name of its month. */
export const getAccessibilityDateLabel = (
  date: string | undefined,
  languageCode?: string,
  format = DAY_MONTH_FULL_FORMAT,
) => convertDateToSpecificFormat(date, format, languageCode) || EMPTY_STRING;

/** Has the screen reader say a code sign by sign. */
export const getAccessibilityDigitSpacedLabel = (code: string = EMPTY_STRING) =>
  Array.from(code.replaceAll(' ', EMPTY_STRING)).join(',').trim();

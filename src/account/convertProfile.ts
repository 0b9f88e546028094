import {
  convertDateToSpecificFormatWithoutNormalize,
  convertFormattedStringToDateObject,
  DEFAULT_DATE_FORMAT,
  DEFAULT_PROFILE_DATE_FORMAT,
} from '../common/dates';
import type {Gender} from '../common/enums';
import {EMPTY_STRING} from '../common/general';
import type {CustomerProfileJsonEnvelope} from '../trips/shared/customerProfileApi';

export type ProfileDTO = {
  customerId?: string;
  emailAddress?: string;
  firstname?: string;
  lastname?: string;
  phoneNumber?: string;
  /** As it is shown; empty when it is not known. */
  dateOfBirth?: string;
  gender?: `${Gender}`;
  salutation?: string;
};

const showDay = (day: string, languageCode?: string) =>
  day &&
  convertDateToSpecificFormatWithoutNormalize(
    convertFormattedStringToDateObject(day, DEFAULT_PROFILE_DATE_FORMAT),
    DEFAULT_DATE_FORMAT,
    languageCode,
  );

export const convertProfileApiToDto = (
  {customerId, data}: CustomerProfileJsonEnvelope,
  languageCode?: string,
): ProfileDTO => ({
  customerId,
  emailAddress: data.emailAddress,
  firstname: data.firstname,
  lastname: data.lastName,
  phoneNumber: data.phoneNumber,
  dateOfBirth: showDay(data.dateOfBirth ?? EMPTY_STRING, languageCode),
  gender: data.gender,
  salutation: data.salutation,
});

import {anything, day, listOf, number, optional, plain, text, wireRecord} from '../../core/net/wireRecord';
import type {PassengerCompanyTypeEnum} from './session';

/** Changes that the service takes and the app does not make yet. */

export const ApplyPromotionRequest = wireRecord({promotionCode: anything});
export const ApplyVoucherRequest = wireRecord({voucherId: anything, password: optional(anything)});
export const UpdateBundle = wireRecord({bundle: optional(anything)});

/** No operation takes or answers with it. */
export const Flight = wireRecord({
  flightId: anything,
  fareClass: optional(anything),
  fareCode: optional(anything),
});
export const ChangeFlightRequest = wireRecord({
  passengerNumbers: optional(anything),
  flightId: anything,
  fareClass: optional(anything),
  fareCode: optional(anything),
});
export const SelectFlightRequest = wireRecord({flightId: text, fareClass: text, fareCode: text});
export const SelectFlightsRequest = wireRecord({
  flights: listOf(SelectFlightRequest),
  adultCount: anything,
  childCount: anything,
  infantCount: anything,
  standByPriorityCode: optional(anything),
});

export const InfantUpdate = wireRecord({
  dateOfBirth: day,
  gender: anything,
  firstName: anything,
  lastName: anything,
});
export const PassengerChange = wireRecord({
  passengerNumber: anything,
  dateOfBirth: day,
  gender: anything,
  firstName: anything,
  lastName: anything,
  infant: optional(InfantUpdate),
  quillmarkNumber: optional(anything),
});
export const ChangePassengersRequest = wireRecord({passengers: listOf(PassengerChange)});

export const PassengerUpdate = wireRecord({
  passengerNumber: number,
  dateOfBirth: day,
  gender: text,
  firstName: text,
  lastName: text,
  email: optional(text),
  phoneNumber: optional(text),
  companyName: optional(text),
  companyType: optional(plain<`${PassengerCompanyTypeEnum}`>()),
  infant: optional(InfantUpdate),
  quillmarkNumber: optional(number),
});
export const UpdatePassengersRequest = wireRecord({passengers: listOf(PassengerUpdate)});

export const ContactUpdate = wireRecord({
  firstName: anything,
  lastName: anything,
  gender: anything,
  language: anything,
  email: anything,
  phoneNumber: optional(anything),
  mobilePhoneNumber: optional(anything),
  companyName: optional(anything),
  sendBookingConfirmationEmail: optional(anything),
});

export const VoidResponse = wireRecord({transactionId: optional(anything), status: optional(anything)});
export const VoidResponseEnvelope = wireRecord({data: optional(VoidResponse)});

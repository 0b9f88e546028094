import {
  anything,
  dateTime,
  day,
  type Json,
  listOf,
  number,
  optional,
  plain,
  text,
  wireRecord,
} from '../../core/net/wireRecord';
import {FarePrice, FinancialSummary, Price, ServiceCharge} from './money';
import {ProductCategoryAvailability, SelectedProduct} from './products';
import {SelectedSeat} from './seats';

/** One booking, opened for changes. */

export enum QuillmarkTierLevelEnum {
  Paper = 'Paper',
  Copper = 'Copper',
  Bronze = 'Bronze',
  Silver = 'Silver',
  Gold = 'Gold',
  Amber = 'Amber',
  Emerald = 'Emerald',
  Ruby = 'Ruby',
  Diamond = 'Diamond',
}

export enum PassengerCompanyTypeEnum {
  OrvestaNumber = 'OrvestaNumber',
  ContractCode = 'ContractCode',
  CompanyName = 'CompanyName',
}

export enum ReservedFareBrandedFareEnum {
  Tirno = 'Tirno',
  Velko = 'Velko',
  Quendo = 'Quendo',
  Zarik = 'Zarik',
}

export enum AccountStatusEnum {
  Open = 'Open',
  Closed = 'Closed',
  Inactive = 'Inactive',
  Unknown = 'Unknown',
}

export const Infant = wireRecord({
  dateOfBirth: optional(day),
  gender: optional(text),
  firstName: optional(text),
  lastName: optional(text),
});

/** `passengerNumber` ties seats and products to their owner. */
export const Passenger = wireRecord({
  passengerNumber: number,
  dateOfBirth: optional(day),
  gender: optional(text),
  passengerType: optional(text),
  firstName: optional(text),
  lastName: optional(text),
  email: optional(text),
  phoneNumber: optional(text),
  companyName: optional(text),
  companyType: optional(plain<`${PassengerCompanyTypeEnum}`>()),
  infant: optional(Infant),
  quillmarkNumber: optional(number),
  quillmarkTierLevel: optional(plain<`${QuillmarkTierLevelEnum}`>()),
});

export const ReservedFare = wireRecord({
  fareClass: text,
  fareCode: text,
  brandedFare: plain<`${ReservedFareBrandedFareEnum}`>(),
  brandedFareDisplayCode: text,
  cabinClass: text,
  baseFare: Price,
  taxFeeTotal: Price,
});

export const SelectedFlight = wireRecord({
  flightId: text,
  departureAirportCode: optional(text),
  connectingAirportCodes: optional(plain<string[]>()),
  arrivalAirportCode: optional(text),
  flightNumber: optional(plain<number | string>()),
  carrierCode: optional(text),
  scheduledTimeDeparture: optional(dateTime),
  scheduledTimeArrival: optional(dateTime),
  aircraftType: optional(anything),
  /** "HH:mm" */
  flightDuration: optional(text),
  bookingStatusCode: optional(anything),
  priorityCode: optional(anything),
  reservedFare: optional(ReservedFare),
  seats: optional(listOf(SelectedSeat)),
  productAvailability: optional(listOf(ProductCategoryAvailability)),
});

export const ProductCategorySummary = wireRecord({category: text, price: Price});
export const SelectedFlightSummary = wireRecord({
  flightId: text,
  departureAirportCode: text,
  arrivalAirportCode: text,
  flightNumber: anything,
  carrierCode: text,
  scheduledTimeDeparture: dateTime,
  scheduledTimeArrival: dateTime,
  infantCount: anything,
  infantPrice: Price,
  totalPrice: Price,
  farePrice: FarePrice,
  productCategories: anything,
});
export const ShoppingSummary = wireRecord({
  passengerCount: anything,
  totalPrice: Price,
  brandedFare: plain<`${ReservedFareBrandedFareEnum}`>(),
  brandedFareDisplayCode: text,
  flights: listOf(SelectedFlightSummary),
  productCategories: listOf(ProductCategorySummary),
});

export const ExternalBookingReference = wireRecord({systemReference: anything, bookingReference: anything});
export const Condition = wireRecord({name: anything});
export const Contact = wireRecord({
  firstName: optional(anything),
  lastName: optional(anything),
  gender: optional(anything),
  language: optional(anything),
  email: optional(anything),
  phoneNumber: optional(anything),
  mobilePhoneNumber: optional(anything),
  companyName: optional(anything),
  sendBookingConfirmationEmail: optional(anything),
});
export const CorporateInformation = wireRecord({
  oin: optional(anything),
  pcc: optional(anything),
  iata: optional(anything),
});
export const AgencyCredit = wireRecord({
  balance: anything,
  currency: anything,
  status: plain<`${AccountStatusEnum}`>(),
});

export const CreateSession = wireRecord({bookingReference: optional(text), signature: optional(anything)});

export const Session = wireRecord({
  sessionId: text,
  bookingReference: optional(text),
  displayBookingReference: optional(text),
  isSelfConnect: optional(anything),
  bundle: optional(anything),
  parentBookingReference: optional(anything),
  externalBookingReference: optional(ExternalBookingReference),
  conditions: optional(listOf(Condition)),
  financialSummary: optional(FinancialSummary),
  shoppingSummary: optional(ShoppingSummary),
  primaryContact: optional(Contact),
  secondaryContact: optional(Contact),
  flights: optional(listOf(SelectedFlight)),
  passengers: optional(listOf(Passenger)),
  penaltyFees: optional(anything),
  products: optional(listOf(SelectedProduct)),
  priceBreakdown: optional(listOf(ServiceCharge)),
  corporateInformation: optional(CorporateInformation),
  agencyCredit: optional(AgencyCredit),
  warnings: optional(anything),
});
export const SessionEnvelope = wireRecord({data: optional(Session)});

export type Infant = Json<typeof Infant>;
export type Passenger = Json<typeof Passenger>;
export type ReservedFare = Json<typeof ReservedFare>;
export type SelectedFlight = Json<typeof SelectedFlight>;
export type CreateSession = Json<typeof CreateSession>;
export type Session = Json<typeof Session>;
export type SessionEnvelope = Json<typeof SessionEnvelope>;

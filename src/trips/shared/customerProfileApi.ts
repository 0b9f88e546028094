/*
 * Describes the JSON that the customer-profile service takes and gives, and derives the types from
 * these same descriptions, so that a field is changed in one place. Small records are nested in
 * larger ones: flights in a booking, bookings in a customer. The envelopes put a customer id and a
 * time around the data of an answer.
 */
import type {Gender} from '../../common/enums';
import {
  anything,
  dateTime,
  day,
  flag,
  type Json,
  listOf,
  number,
  optional,
  plain,
  readOnly,
  text,
  type Wire,
  wireRecord,
} from '../../core/net/wireRecord';

/** What the customer-profile service speaks: customers, and the bookings in their accounts. */

export const Flight = wireRecord({
  carrierCode: text,
  flightNumber: number,
  flightId: text,
  departureAirportCode: text,
  arrivalAirportCode: text,
  flightDate: optional(day),
  scheduledTimeDeparture: optional(dateTime),
  /** Until then its trip is an upcoming one. */
  flightActiveUntil: optional(dateTime),
  /** It may be changed for another flight without paying. */
  isEligibleForFlyAhead: flag,
});

/**
 * Each field may be missing, also the list of flights, so whoever reads a booking needs a fallback
 * for it.
 */
export const CustomerBooking = wireRecord({
  bookingReference: optional(text),
  displayBookingReference: optional(text),
  flights: optional(listOf(Flight)),
});

/**
 * The type of the same name further down is derived from this value; the two can be imported
 * together.
 */
export const AddBookingRequest = wireRecord({bookingReference: text, flightDate: day, lastName: text});

export const CustomerProfile = wireRecord({
  salutation: optional(text),
  firstname: optional(text),
  lastName: optional(text),
  gender: optional(plain<`${Gender}`>()),
  /** As "dd/MM/yyyy". */
  dateOfBirth: optional(text),
  phoneNumber: optional(text),
  emailAddress: optional(text),
});

export const Customer = wireRecord({
  customerId: optional(text),
  profile: optional(CustomerProfile),
  bookings: optional(listOf(CustomerBooking)),
});

const head = {customerId: readOnly(text), timeGenerated: readOnly(dateTime)};
/**
 * The later `customerId` replaces the one that is spread in, so the order matters. The time stays
 * required.
 */
const optionalHead = {...head, customerId: optional(head.customerId)};

/**
 * Alone among the envelopes with data of a fixed shape, this one may come without a customer id.
 */
export const CustomerBookingsEnvelope = wireRecord({...optionalHead, data: listOf(CustomerBooking)});
export const CustomerBookingEnvelope = wireRecord({...head, data: CustomerBooking});
export const CustomerProfileEnvelope = wireRecord({...head, data: CustomerProfile});
export const CustomerEnvelope = wireRecord({...head, data: Customer});
/** @public */
export const BaseResponseEnvelope = wireRecord(optionalHead);
/** @public */
export const Envelope = wireRecord({
  data: optional(readOnly(anything)),
  errors: optional(readOnly(anything)),
  timeGenerated: optional(head.timeGenerated),
});
/** @public */
export const ModelError = wireRecord({code: optional(text), description: optional(text)});

/**
 * Made with `Wire`, not with `Json` as the types below: a caller gives `flightDate` as a Date, and
 * it is written as a day when it is sent.
 */
export type AddBookingRequest = Wire<typeof AddBookingRequest>;
/** As they come, with their times still written in the offsets of the airports. */
export type FlightJson = Json<typeof Flight>;
/**
 * Dates and times are still texts here, which is why `convertMyTrips` parses and compares them
 * itself.
 */
export type CustomerBookingJson = Json<typeof CustomerBooking>;
export type CustomerBookingsJson = Json<typeof CustomerBookingsEnvelope>;
export type CustomerBookingJsonEnvelope = Json<typeof CustomerBookingEnvelope>;
export type CustomerProfileJson = Json<typeof CustomerProfile>;
export type CustomerProfileJsonEnvelope = Json<typeof CustomerProfileEnvelope>;

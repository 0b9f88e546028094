import type {PassengerPreviousProductCodeEnum, PassengerTypeEnum} from '../common/enums';
import type {FinancialSummary} from './wire/money';
import type {PassengerProductSelection, PassengerProductsSelection} from './wire/products';
import type {Infant, Passenger, ReservedFare, SelectedFlight} from './wire/session';

/** What a passenger has of a category, with the weight of a bag or the number of a seat as its `value`. */
export type BoughtProductDTO = PassengerProductSelection & {
  value?: number | string;
  /** Of a cabin bag that was bought while it was sold under another code. */
  previousCode?: `${PassengerPreviousProductCodeEnum}`;
};

export type CategoryPassengerDTO = PassengerProductsSelection & {
  infant?: Infant;
  passengerBoughtProduct?: BoughtProductDTO;
};

/** Where a passenger sits on one flight. */
export type SeatAssignmentDTO = {
  passengerNumber: number;
  firstName?: string;
  lastName?: string;
  infant?: Infant;
  passengerBoughtProduct?: BoughtProductDTO;
  isSeatSelectAllowed?: boolean;
  seatReference?: string;
};

export type SelectedFlightDTO = Omit<SelectedFlight, 'seats' | 'reservedFare'> & {
  /** At the moment of the last answer. */
  isFlightDeparted: boolean;
  /** By category. */
  products?: Record<string, CategoryPassengerDTO[]>;
  reservedFare: Partial<ReservedFare>;
  seats: SeatAssignmentDTO[];
  cabinLuggageAvailabilityCount?: number;
};

export type SessionFinancialSummaryDTO = {
  financialSummary?: FinancialSummary;
  /** The booking owes money, and the last try to pay was declined. */
  isOutstandingPaymentExist: boolean;
  /** The last payment is still being dealt with. */
  isPendingPaymentExist: boolean;
};

/** A booking that is open for changes. */
export type SessionDTO = SessionFinancialSummaryDTO & {
  sessionId: string;
  bookingReference?: string;
  displayBookingReference?: string;
  passengers?: Passenger[];
  outboundFlight?: SelectedFlightDTO;
  inboundFlight?: SelectedFlightDTO;
};

/** A passenger as somebody who can be given a seat. */
export type PassengerDTO = {
  type: PassengerTypeEnum;
  infant?: Infant;
  email: string;
  phoneNumber: string;
  companyName: string;
  firstName: string;
  lastName: string;
  gender: string;
  quillmarkNumber: number;
  dateOfBirth: string;
  number: number;
};

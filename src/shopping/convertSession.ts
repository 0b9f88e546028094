import {
  PassengerPreviousProductCodeEnum,
  PassengerTypeEnum,
  PaymentStatusEnum,
  ProductCategoryEnum,
  ProductCodeEnum,
} from '../common/enums';
import type {FinancialSummary} from './wire/money';
import type {PassengerProductSelection, PassengerProductsSelection, SelectedProduct} from './wire/products';
import type {SelectedSeat} from './wire/seats';
import type {Infant, Passenger, ReservedFare, SelectedFlight, Session} from './wire/session';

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
  /** All of the booking, also those that the traveller did not choose. */
  flights?: SelectedFlightDTO[];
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

const BAGS_SOLD_BEFORE: readonly string[] = Object.values(PassengerPreviousProductCodeEnum);

/** The cabin bag that a passenger bought for a flight while it was sold under another code. */
export const findEarlierBag = (
  products: readonly SelectedProduct[] | undefined,
  flightId: string,
  passengerNumber: number,
) =>
  products?.find(
    product =>
      BAGS_SOLD_BEFORE.includes(product.code) &&
      product.flightId === flightId &&
      product.passengers.some(
        passenger => passenger.passengerNumber === passengerNumber && passenger.isBought,
      ),
  );

/** "5B20" is a bag of 20 kg. */
export const getHoldLuggageValue = (code: string) =>
  Number.parseInt(code.slice(code.indexOf(ProductCodeEnum.HoldLuggage) + 2), 10);

export const findPassenger = (passengers: readonly Passenger[] | undefined, number: number) =>
  passengers?.find(({passengerNumber}) => passengerNumber === number);

const getBoughtProduct = (
  category: string,
  {passengerNumber, products}: PassengerProductsSelection,
  flightId: string,
  sessionProducts?: readonly SelectedProduct[],
): BoughtProductDTO | undefined => {
  const earlierBag =
    category === ProductCategoryEnum.CabinLuggage
      ? findEarlierBag(sessionProducts, flightId, passengerNumber)
      : undefined;
  if (earlierBag)
    return {
      code: ProductCodeEnum.CabinLuggage,
      isSelected: true,
      isEligible: false,
      isBought: true,
      previousCode: earlierBag.code as BoughtProductDTO['previousCode'],
    };
  const bought = products.find(({isBought}) => isBought);
  return category === ProductCategoryEnum.HoldLuggage && bought?.code.includes(ProductCodeEnum.HoldLuggage)
    ? {...bought, value: getHoldLuggageValue(bought.code)}
    : bought;
};

const convertProductAvailabilityToBoughtProductDto = (
  {flightId, productAvailability}: SelectedFlight,
  {passengers, products}: Session,
) =>
  productAvailability &&
  Object.fromEntries(
    productAvailability.map(({category, passengers: entries}) => [
      category,
      entries.map(entry => ({
        ...entry,
        infant: findPassenger(passengers, entry.passengerNumber)?.infant,
        passengerBoughtProduct: getBoughtProduct(category, entry, flightId, products),
      })),
    ]),
  );

const convertSeatAvailabilityToSeatDto = (
  seats: readonly SelectedSeat[] | undefined,
  passengers?: readonly Passenger[],
): SeatAssignmentDTO[] =>
  (seats ?? []).map(({passengerNumber, seatReference, seatDesignator, isSeatSelectAllowed}) => {
    const {firstName, lastName, infant} = findPassenger(passengers, passengerNumber) ?? {};
    const passengerBoughtProduct = seatReference
      ? {
          code: ProductCodeEnum.Seat,
          isBought: true,
          isSelected: true,
          isEligible: true,
          value: seatDesignator,
        }
      : undefined;
    return {
      firstName,
      lastName,
      passengerNumber,
      infant,
      passengerBoughtProduct,
      isSeatSelectAllowed,
      seatReference,
    };
  });

const convertSelectedFlightApiToDTO = (
  flight: SelectedFlight,
  session: Session,
  now: number,
): SelectedFlightDTO => {
  const {scheduledTimeDeparture, productAvailability, reservedFare, seats} = flight;
  const cabinLuggage = productAvailability?.find(
    ({category}) => category === ProductCategoryEnum.CabinLuggage,
  );
  return {
    ...flight,
    isFlightDeparted: Boolean(scheduledTimeDeparture) && Date.parse(scheduledTimeDeparture ?? '') < now,
    products: convertProductAvailabilityToBoughtProductDto(flight, session),
    reservedFare: reservedFare ?? {},
    seats: convertSeatAvailabilityToSeatDto(seats, session.passengers),
    cabinLuggageAvailabilityCount: cabinLuggage?.products[0]?.availabilityCount,
  };
};

/** Where a traveller goes in a booking whose two flights are no return trip: it tells which one to show. */
export type SessionTripHint = {
  departureAirportCode?: string;
  arrivalAirportCode?: string;
  flightId?: string;
};

type Route = Pick<SelectedFlight, 'departureAirportCode' | 'arrivalAirportCode'>;

const isSameRoute = (one: Route, other: Route) =>
  one.departureAirportCode === other.departureAirportCode &&
  one.arrivalAirportCode === other.arrivalAirportCode;

/** A return trip has two, and a journey on which the traveller changes planes the one that is wanted. */
export const chooseFlights = (
  flights: readonly SelectedFlightDTO[],
  hint: SessionTripHint,
): Pick<SessionDTO, 'outboundFlight' | 'inboundFlight'> => {
  const [first, second, ...others] = flights;
  if (!first || !second) return {outboundFlight: first};
  const isChosen = ({flightId}: SelectedFlightDTO) => flightId === hint.flightId;
  const other = others.find(isChosen);
  if (other) return {outboundFlight: other};
  const {departureAirportCode: from, arrivalAirportCode: to} = second;
  if (isSameRoute(first, {departureAirportCode: to, arrivalAirportCode: from})) {
    const [departure, nextDeparture] = [first.scheduledTimeDeparture, second.scheduledTimeDeparture];
    return departure && nextDeparture && departure < nextDeparture
      ? {outboundFlight: first, inboundFlight: second}
      : {outboundFlight: second, inboundFlight: first};
  }
  // Some fly the same way on two days. A flight that has been changed since is none of them.
  const sameWay = flights.filter(flight => isSameRoute(flight, hint));
  return {outboundFlight: sameWay.find(isChosen) ?? sameWay[0] ?? flights.find(isChosen) ?? second};
};

/** Of several on one day the first. */
const findNewestPayment = (payments: FinancialSummary['incompletePayments']) =>
  payments?.length
    ? payments.reduce((newest, payment) =>
        Date.parse(payment.paymentDate) > Date.parse(newest.paymentDate) ? payment : newest,
      )
    : undefined;

export const convertSessionFinancialSummaryApiToDto = ({
  financialSummary,
}: Pick<Session, 'financialSummary'>): SessionFinancialSummaryDTO => {
  const status = findNewestPayment(financialSummary?.incompletePayments)?.paymentStatus;
  return {
    financialSummary,
    isOutstandingPaymentExist:
      status === PaymentStatusEnum.Declined && (financialSummary?.balanceDue ?? 0) > 0,
    isPendingPaymentExist: status === PaymentStatusEnum.Pending,
  };
};

export const convertSessionApiToDTO = (
  session: Session,
  hint: SessionTripHint,
  now = Date.now(),
): SessionDTO => {
  const {sessionId, bookingReference, displayBookingReference, passengers} = session;
  const flights = (session.flights ?? []).map(flight => convertSelectedFlightApiToDTO(flight, session, now));
  return {
    sessionId,
    displayBookingReference: displayBookingReference ?? bookingReference,
    bookingReference,
    passengers,
    flights,
    ...chooseFlights(flights, hint),
    ...convertSessionFinancialSummaryApiToDto(session),
  };
};

export const convertPassengerToDto = (passenger: Passenger, now = Date.now()): PassengerDTO => ({
  type: passenger.passengerType === 'Child' ? PassengerTypeEnum.CHILD : PassengerTypeEnum.ADULT,
  infant: passenger.infant,
  email: passenger.email ?? '',
  phoneNumber: passenger.phoneNumber ?? '',
  companyName: passenger.companyName ?? '',
  firstName: passenger.firstName ?? '',
  lastName: passenger.lastName ?? '',
  gender: passenger.gender ?? '',
  quillmarkNumber: passenger.quillmarkNumber ?? -1,
  dateOfBirth: passenger.dateOfBirth ?? new Date(now).toISOString(),
  number: passenger.passengerNumber ?? -1,
});

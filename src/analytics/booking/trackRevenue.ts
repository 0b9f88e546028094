/*
 * Turns a booking and the kind of extra just bought into two reports: an order with its items, and
 * a before-and-after picture for Snowplow. Both rest on `getPossessions`, which reads seats from
 * the flight or bags from the availability and marks each as new or earlier. The order keeps only
 * the new ones; the Snowplow report lists both kinds apart and adds up the new ones.
 */
import {ProductCategoryEnum} from '../../common/enums';
import {FarePayloadType, FlightLabelPayloadType, ItemTypeForTrackingRevenue} from '../eventValues';
import {
  type AnalyticsItem,
  asText,
  DIRECTIONS,
  type Direction,
  getAnalyticsDate,
  getAnalyticsTime,
  getItemFlightDirection,
  getTransactionId,
  ITEM_LIST_NAME,
  mapPassengersToTypeEvents,
  withPrefix,
} from './bookingFields';
import type {ReportedAvailability, ReportedFlight, ReportedSession} from './bookingRecords.types';

type Category = `${ProductCategoryEnum}`;

/**
 * Also decides what is reported at all: a category that is not listed here yields no possessions.
 */
const ITEM_TYPES: Partial<Record<Category, ItemTypeForTrackingRevenue>> = {
  [ProductCategoryEnum.Seat]: ItemTypeForTrackingRevenue.Seat,
  [ProductCategoryEnum.HoldLuggage]: ItemTypeForTrackingRevenue.Holdluggage,
  [ProductCategoryEnum.CabinLuggage]: ItemTypeForTrackingRevenue.Handluggage,
};

/** Something of the reported kind that a passenger has, with the names that the two collectors know it by. */
type Possession = {isNew: boolean; itemId: string; code: string; amount: number; seat?: string};

/**
 * A seat without a product is dropped. A product without a number gets the code "Seat" and an
 * empty `seat`, which still counts as present, so its order line keeps an empty `item_fare_type`.
 */
const getSeats = ({seats = []}: ReportedFlight): Possession[] =>
  seats.flatMap(({passengerBoughtProduct: product, isSeatSelectAllowed}) =>
    product
      ? {
          isNew: isSeatSelectAllowed === true,
          itemId: product.code || 'seat',
          code: asText(product.value) || 'Seat',
          amount: product.price?.amount ?? 0,
          seat: asText(product.value),
        }
      : [],
  );

/**
 * The bags of all passengers end up in one list, one entry per product. Bought ones are kept as
 * earlier, and selected ones with no word on `isBought` as new. With `isBought` false a bag is
 * dropped, even if it is selected. Until the availability is loaded the list is empty.
 */
const getLuggage = (direction: Direction, availability: ReportedAvailability = {}): Possession[] =>
  (availability[DIRECTIONS[direction]]?.passengers ?? [])
    .flatMap(({products = []}) => products)
    // A bag that the service calls "not bought" was chosen earlier: of a new one it says nothing.
    .filter(({isSelected, isBought}) => isBought || (isSelected && isBought === undefined))
    .map(({code = '', isBought, price}) => ({
      isNew: !isBought,
      itemId: code,
      code,
      amount: price?.amount ?? 0,
    }));

/** On one flight, and none without a flight. */
const getPossessions = (
  session: ReportedSession,
  direction: Direction,
  category: Category,
  availability?: ReportedAvailability,
): Possession[] => {
  const flight = session[DIRECTIONS[direction]];
  // The check on the category has to come first, because the next line treats whatever is not a
  // seat as luggage.
  if (!flight || !ITEM_TYPES[category]) return [];
  return category === ProductCategoryEnum.Seat ? getSeats(flight) : getLuggage(direction, availability);
};

const getItems = (
  session: ReportedSession,
  direction: Direction,
  category: Category,
  availability?: ReportedAvailability,
): AnalyticsItem[] => {
  const flight = session[DIRECTIONS[direction]];
  // Each possession gets its own line with quantity 1, so two equal bags are two lines and not one
  // with quantity 2.
  return getPossessions(session, direction, category, availability)
    .filter(({isNew}) => isNew)
    .map(({itemId, amount, seat}) => ({
      item_list_name: ITEM_LIST_NAME,
      item_id: itemId.toLowerCase(),
      item_name: ITEM_TYPES[category] ?? '',
      item_brand: asText(flight?.carrierCode).toLowerCase(),
      item_category: 'ancillaries',
      price: amount,
      quantity: 1,
      item_flight_combination: getItemFlightDirection(session),
      item_flight_date: getAnalyticsDate(flight?.scheduledTimeDeparture),
      item_flight_direction: direction,
      ...(seat !== undefined && {item_fare_type: seat}),
    }));
};

const getBookingType = ({outboundFlight, inboundFlight}: ReportedSession) => {
  // This also covers a booking with neither flight.
  if (!outboundFlight) return 'openjaw';
  return inboundFlight ? 'return' : 'one-way';
};

/**
 * A balance that is unknown and one that is zero both read "0".
 */
const getBalanceDue = ({financialSummary}: ReportedSession) => String(financialSummary?.balanceDue ?? 0);

/** What was just bought, as a shop reports an order. */
export const mapBookingDataToTrackRevenue = (
  session: ReportedSession,
  category: Category,
  availability?: ReportedAvailability,
) => {
  const counts = mapPassengersToTypeEvents(session.passengers);
  // Infants are left out: two adults, a child and an infant make 3.
  const seatCount = counts.nr_adults + counts.nr_children;
  return {
    transactionId: getTransactionId(session),
    totalValue: getBalanceDue(session),
    bookingType: getBookingType(session),
    items: [
      ...getItems(session, 'outbound', category, availability),
      ...getItems(session, 'inbound', category, availability),
    ],
    passengerCounts: {...counts, pax_amount: String(seatCount), nr_seats: seatCount},
  };
};

/** The text itself when it is a member, otherwise the first one. */
const memberOr = <Member extends string>(members: Record<string, Member>, first: Member, text?: string) =>
  Object.values(members).find(member => member === text) ?? first;

/**
 * The label and the fare type must be members of their enums, so carrier "XX" is reported as KB
 * and fare class "D" as A. A missing flight gets the same two fallbacks beside its empty texts.
 */
const describeFlight = (direction: Direction, flight: ReportedFlight = {}) =>
  withPrefix(`existing_${direction}_`, {
    arrival: asText(flight.arrivalAirportCode),
    date: getAnalyticsDate(flight.scheduledTimeDeparture),
    departure: asText(flight.departureAirportCode),
    flight_label: memberOr(FlightLabelPayloadType, FlightLabelPayloadType.KB, flight.carrierCode),
    flight_number: asText(flight.flightNumber),
    flight_price_class: asText(flight.reservedFare?.cabinClass),
    time: getAnalyticsTime(flight.scheduledTimeDeparture),
    fare_key: asText(flight.reservedFare?.fareCode),
    type_fare: memberOr(FarePayloadType, FarePayloadType.A, flight.reservedFare?.fareClass),
  });

/** To whole euros. What cost nothing leaves what the booking owes. */
const calculateTotalAmount = (session: ReportedSession, bought: {amount: string}[]) => {
  // The amounts arrive as text, and without `Number` the plus would join them. Rounding comes
  // after adding: 12.5 and 10.25 give 23, whereas rounding each first would also give 23 only by
  // chance of the numbers.
  const sum = Math.round(bought.reduce((total, {amount}) => total + Number(amount), 0));
  // The test is on the rounded sum, so a bag of 0.2 also falls back to the balance, which is
  // passed on unrounded, such as "12.5".
  return sum === 0 ? getBalanceDue(session) : String(sum);
};

/** The booking before and after, with what was paid for the difference. */
export const snowplowMapBookingDataToTrackRevenue = (
  session: ReportedSession,
  category: Category,
  availability?: ReportedAvailability,
) => {
  const {outboundFlight, inboundFlight, passengers, bookingReference = ''} = session;
  // Earlier possessions are listed with amount "0" whatever they cost, so that only new ones carry
  // a price.
  const listAncillaries = (direction: Direction, areNew: boolean) =>
    getPossessions(session, direction, category, availability)
      .filter(({isNew}) => isNew === areNew)
      .map(({code, amount}) => ({
        category: ITEM_TYPES[category] ?? '',
        code,
        quantity: 1,
        amount: areNew ? String(amount) : '0',
      }));
  const describe = (direction: Direction) => ({
    ...describeFlight(direction, session[DIRECTIONS[direction]]),
    [`existing_${direction}_ancillaries`]: listAncillaries(direction, false),
    [`mutated_${direction}_ancillaries`]: listAncillaries(direction, true),
  });
  // Adds up the new possessions of both flights. The one result serves as the payment and as the
  // changed total, so the two cannot differ.
  const amount = calculateTotalAmount(session, [
    ...listAncillaries('outbound', true),
    ...listAncillaries('inbound', true),
  ]);
  // Unlike the flight labels, `my_carrier` passes on the code as it is, such as "XX". The `||`
  // skips an empty code as well as a missing one, first to the inbound flight and then to KB.
  return {
    existingInboundPayload: describe('inbound'),
    existingOutboundPayload: describe('outbound'),
    existing_booking_ancillaries: [],
    snowplowPassengerCounts: mapPassengersToTypeEvents(passengers),
    bookingRef: bookingReference,
    payments: [{amount}],
    mutated_total_price_booking: amount,
    my_carrier: outboundFlight?.carrierCode || inboundFlight?.carrierCode || FlightLabelPayloadType.KB,
  };
};

/*
 * Describes a free change of flight for the collectors, once as a screen view and once as a
 * purchase. Both set the booked flights beside the chosen fare and share the rule for the
 * direction and the passenger counts. The screen view spreads everything into flat fields with a
 * prefix for state and direction, while the purchase puts the chosen flight into a single order
 * line.
 */
import {BOUND_TYPE} from '../../common/enums';
import {
  type AnalyticsItem,
  asText,
  type Direction,
  getAnalyticsDate,
  getAnalyticsTime,
  getItemFlightDirection,
  getTransactionId,
  ITEM_LIST_NAME,
  mapPassengersToTypeEvents,
  withPrefix,
} from './bookingFields';
import type {ReportedFare, ReportedFlight, ReportedPassenger, ReportedSession} from './bookingRecords.types';

// "Go-show": somebody changes to another flight of the same day, for free.

/** Babies travel on a lap here, so they are counted by those who hold them. */
const mapPassengersToGoShowCounts = (passengers: readonly ReportedPassenger[] = []) => {
  // The shared count of babies is left out on purpose: it goes by passenger type, whereas here a
  // passenger with an `infant` adds one.
  const {nr_adults, nr_children} = mapPassengersToTypeEvents(passengers);
  return {nr_adults, nr_babies: passengers.filter(({infant}) => infant).length, nr_children};
};

/** All that is sold on the flight, bought or not. */
const mapGoShowProductAvailabilityToAncillaries = ({productAvailability = []}: ReportedFlight) =>
  productAvailability.flatMap(({category = '', products = []}) =>
    products.map(({code = ''}) => ({category, code, quantity: 1, amount: '0.00'})),
  );

/**
 * The default flight keeps the set of fields complete when the booking has none: the texts are
 * empty and the ancillaries an empty list.
 */
const describeBooked = (direction: Direction, flight: ReportedFlight = {}) =>
  withPrefix(`existing_${direction}_`, {
    ancillaries: mapGoShowProductAvailabilityToAncillaries(flight),
    arrival: asText(flight.arrivalAirportCode),
    date: getAnalyticsDate(flight.scheduledTimeDeparture),
    departure: asText(flight.departureAirportCode),
    fare_key: asText(flight.reservedFare?.fareCode),
    flight_cost: asText(flight.reservedFare?.baseFare?.amount),
    flight_label: asText(flight.carrierCode),
    flight_number: asText(flight.flightNumber),
    price_class: asText(flight.reservedFare?.fareClass),
    time: getAnalyticsTime(flight.scheduledTimeDeparture),
    type_fare: asText(flight.reservedFare?.brandedFare),
  });

/**
 * Without a fare the same eight fields are still written, with empty values.
 */
const describeChosen = (direction: Direction, fare: ReportedFare = {}) =>
  withPrefix(`mutated_${direction}_`, {
    arrival: asText(fare.arrivalAirportCode),
    date: getAnalyticsDate(fare.scheduledTimeDeparture),
    departure: asText(fare.departureAirportCode),
    flight_cost: asText(fare.price?.baseFare?.amount),
    flight_label: asText(fare.carrierCode),
    flight_number: asText(fare.flightNumber),
    time: getAnalyticsTime(fare.scheduledTimeDeparture),
    fare_key: asText(fare.fareKey),
  });

const BOOKING_TYPES = {[BOUND_TYPE.OUTBOUND]: 'outbound', [BOUND_TYPE.INBOUND]: 'inbound'};

/**
 * An unknown bound falls to the way out, so the mutated fields have a prefix even then.
 */
const getGoShowChangedFlightDirection = (bound?: BOUND_TYPE): Direction =>
  bound === BOUND_TYPE.INBOUND ? 'inbound' : 'outbound';

/**
 * Here `booking_type` is the changed direction, and empty without a bound; in the purchase it
 * tells a return from a one-way. The prefixes keep the spreads from overwriting each other. The
 * existing inbound fields are missing altogether for a one-way, because spreading undefined adds
 * nothing.
 */
export const mapBookingDataToGoShowResultScreenView = (
  {outboundFlight, inboundFlight, financialSummary, passengers}: ReportedSession,
  bound?: BOUND_TYPE,
  fare?: ReportedFare,
) => ({
  booking_type: bound === undefined ? '' : BOOKING_TYPES[bound],
  ...describeBooked('outbound', outboundFlight),
  existing_total_price_booking: asText(financialSummary?.total),
  ...describeChosen(getGoShowChangedFlightDirection(bound), fare),
  my_carrier: asText(fare?.carrierCode),
  ...mapPassengersToGoShowCounts(passengers),
  payment_amount: '0.00',
  ...(inboundFlight && describeBooked('inbound', inboundFlight)),
});

export const mapBookingDataToGoShowResultPurchaseFirebase = (
  session: ReportedSession,
  bound?: BOUND_TYPE,
  fare?: ReportedFare,
) => {
  const {outboundFlight, inboundFlight} = session;
  const direction = getGoShowChangedFlightDirection(bound);
  // The booked flight that is being replaced. The item takes its fare class from here, since a
  // `ReportedFare` carries none.
  const changed = direction === 'inbound' ? inboundFlight : outboundFlight;
  const counts = mapPassengersToGoShowCounts(session.passengers);
  // Without a fare the list is empty, but the rest of the purchase is still reported.
  const items: AnalyticsItem[] = fare
    ? [
        {
          item_list_name: ITEM_LIST_NAME,
          item_id: `${asText(fare.departureAirportCode)}-${asText(fare.arrivalAirportCode)}`,
          item_name: 'flight',
          item_brand: asText(fare.carrierCode),
          item_category: 'flight',
          price: 0,
          quantity: 1,
          item_flight_combination: getItemFlightDirection(session),
          item_flight_date: getAnalyticsDate(fare.scheduledTimeDeparture),
          item_flight_direction: direction,
          item_fare_type: asText(changed?.reservedFare?.fareClass),
        },
      ]
    : [];
  // The value is 0 because the change is free, yet the currency is that of the chosen fare. Babies
  // take no seat: one adult, one child and one baby make `nr_seats` 2.
  return {
    changeflight_direction: direction,
    items,
    booking_type: inboundFlight ? 'return' : 'one-way',
    ...counts,
    nr_seats: counts.nr_adults + counts.nr_children,
    value: 0,
    currency: asText(fare?.price?.baseFare?.currencyCode),
    transaction_id: getTransactionId(session),
  };
};

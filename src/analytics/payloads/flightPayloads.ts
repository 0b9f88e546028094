/*
 * Builds the payloads for choosing dates, searching flights, checking in, boarding passes, added
 * trips and recommended flights. Each entry sorts its fields into the three groups of `tellBoth`:
 * shared, Firebase only, Snowplow only. Moving a field to another group therefore changes who
 * receives it, and also its precedence: the base fields overwrite shared ones of the same name,
 * but are overwritten by those of a single collector. Many values go to both under different
 * names.
 */
import {
  convertDateToSpecificFormat,
  DEFAULT_ANALYTICS_DATE_FORMAT,
  getDifferenceInDays,
} from '../../common/dates';
import type {PassengerCounts} from '../../common/passengerCounts';
import type {AnalyticsPassengerCounts} from '../analyticsEvents.types';
import type {PayloadTable} from './payloads.types';
import {tellBoth} from './tellBoth';

const count = ({adultCount, childCount, infantCount}: PassengerCounts): AnalyticsPassengerCounts => ({
  nr_adults: adultCount,
  nr_children: childCount,
  nr_babies: infantCount,
});

/**
 * Babies take no seat and are left out of both numbers: 2 adults, 1 child and 1 baby give 3 and 3.
 */
const countSeats = ({nr_adults, nr_children}: AnalyticsPassengerCounts) => ({
  pax_amount: nr_adults + nr_children,
  nr_seats: nr_adults + nr_children,
});

const describeDates = (passengers: PassengerCounts, itemPrice: string) => ({
  item_category: 'date_selection',
  item_price: itemPrice,
  ...count(passengers),
});

/**
 * Used for added trips alone; the other events pass their dates on as they get them.
 */
const toDay = (date: string) => convertDateToSpecificFormat(date, DEFAULT_ANALYTICS_DATE_FORMAT);

/** Of flights that somebody looks for, is offered or checks in for. */
export const flightPayloads = {
  // One date under two names: `departure_date` for Firebase, `departure` for Snowplow. The return
  // date below is split up in the same way.
  selectDepartureDateEvent: (base, passengers, itemPrice, departure) =>
    tellBoth(
      base,
      'SELECT_DEPARTURE_DATE',
      describeDates(passengers, itemPrice),
      {departure_date: departure},
      {departure},
    ),
  selectReturnDateEvent: (base, passengers, itemPrice, date) =>
    tellBoth(
      base,
      'SELECT_RETURN_DATE',
      describeDates(passengers, itemPrice),
      {return_date: date},
      {return: date},
    ),
  confirmDateSelectionEvent: (base, passengers, itemPrice, departure, returnDate) =>
    tellBoth(
      base,
      'CONFIRM_DATE_SELECTION',
      describeDates(passengers, itemPrice),
      {departure_date: departure, return_date: returnDate},
      {return: returnDate, departure},
    ),
  // Firebase gets the airports as one text, so 'AMS' and 'BCN' become 'AMS-BCN'; Snowplow gets
  // them apart.
  flightStatusSearchEvent: (base, flightNumber, departure, arrival, date) =>
    tellBoth(
      base,
      'FLIGHT_STATUS_SEARCH',
      {flight_number: flightNumber},
      {route: `${departure}-${arrival}`, departure_date: date},
      {arrival, departure, outbound_date: date},
    ),
  // Snowplow receives the query whole, so a field added to the query is sent along without a
  // change here. Firebase gets only the stations, joined as `route` and also one by one, and the
  // seat totals. Of the sixth argument only `booking_type` is used.
  bookingFlightSearchEvent: (
    base,
    passengers,
    query,
    prefilled,
    isLoyaltyMember,
    {booking_type},
    outboundDate,
    inboundDate,
  ) =>
    tellBoth(
      base,
      'BOOKING_FLIGHT_SEARCH',
      {...count(passengers), quillmark: isLoyaltyMember, booking_type},
      {
        ...countSeats(count(passengers)),
        outbound_departure_date: outboundDate,
        inbound_departure_date: inboundDate,
        route: `${query.departureStation}-${query.arrivalStation}`,
        outbound_arrival: query.arrivalStation,
        outbound_departure: query.departureStation,
        funnel_step: 'select flight',
      },
      {...query, prefilled},
    ),
  // Shares nothing: Firebase learns the date of the flight, Snowplow all the details.
  checkInEvent: (base, arrivalCode, departureCode, flightDate, flightLabel, flightNumber, flighttime) =>
    tellBoth(
      base,
      'CHECK_IN',
      {},
      {departure_date: flightDate},
      {arrivalCode, departureCode, flightDate, flightLabel, flightNumber, flighttime},
    ),
  // Where `first` and `second` have a key in common the value of `second` stays, and the three
  // fields named after them win over both. Firebase gets neither of the two, only the action and
  // the totals.
  boardingPassEvent: (base, first, second, passengers, ancillaries, booking_type, totalPrice, action) =>
    tellBoth(
      base,
      'BOARDING_PASS',
      {...count(passengers), booking_type},
      {boarding_pass_action: action, ...countSeats(count(passengers))},
      {
        ...first,
        ...second,
        existing_booking_ancillaries: ancillaries,
        booking_type,
        existing_total_price_booking: totalPrice,
      },
    ),
  // `counts` already has the `nr_` names here, so it skips `count`. The days until departure are
  // worked out from the date as given, not from the formatted one.
  addNewTripEvent: (base, counts, outboundDate, inboundDate) =>
    tellBoth(
      base,
      'ADD_NEW_TRIP',
      counts,
      {
        ...countSeats(counts),
        outbound_departure_date: toDay(outboundDate),
        inbound_departure_date: toDay(inboundDate),
        days_until_departure: getDifferenceInDays(outboundDate),
      },
      {outbound_date: toDay(outboundDate), inbound_date: toDay(inboundDate)},
    ),
  // The arguments are matched by position and several are neighbours of the same kind, so their
  // order has to agree with the caller's.
  recommenderBlockEvent: (
    base,
    action,
    price,
    outbound_arrival,
    outbound_departure,
    outboundDate,
    inbound_arrival,
    inbound_departure,
    inbound_date,
    outbound_time,
    inbound_time,
  ) => {
    const offer = {
      recommender_action: action,
      recommender_price: price,
      outbound_arrival,
      outbound_departure,
    };
    // A missing or empty return date makes the trip 'one-way'; any other text makes it 'return'.
    const booking_type = inbound_date ? 'return' : 'one-way';
    // The outbound date is `outbound_departure_date` for Firebase and `outbound_date` for
    // Snowplow, which also gets the times and a fixed party of one adult. `user_permissions` is
    // added for Snowplow only, as Firebase's base fields already have it.
    return tellBoth(
      base,
      'RECOMMENDER_BLOCK',
      {},
      {
        ...offer,
        outbound_departure_date: outboundDate,
        inbound_arrival,
        inbound_departure,
        inbound_date,
        booking_type,
        currency: 'EUR',
      },
      {
        ...offer,
        outbound_date: outboundDate,
        outbound_time,
        inbound_arrival,
        inbound_departure,
        inbound_date,
        inbound_time,
        booking_type,
        recommender_type: 'booking',
        nr_adults: 1,
        nr_children: 0,
        nr_babies: 0,
        user_permissions: base.consents,
      },
    );
  },
} satisfies Partial<PayloadTable>;

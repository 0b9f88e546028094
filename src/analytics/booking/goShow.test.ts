/*
 * Checks both go-show reports, the screen view and the Firebase purchase, against one return
 * booking with a free change of the way back. The second test drops the inbound flight, the bound
 * and the fare, to pin what is reported when nearly nothing is known.
 */
import {BOUND_TYPE} from '../../common/enums';
import {mapBookingDataToGoShowResultPurchaseFirebase, mapBookingDataToGoShowResultScreenView} from './goShow';

/**
 * The fare classes differ, D out and B back, so the reported class shows which flight it was read
 * from. The product without a code must still be listed.
 */
const booking = {
  bookingReference: 'RT7M4K',
  passengers: [{passengerType: 'Adult', infant: {}}, {passengerType: 'Infant'}, {passengerType: 'Child'}],
  outboundFlight: {
    departureAirportCode: 'AMS',
    arrivalAirportCode: 'BCN',
    carrierCode: 'XX',
    reservedFare: {fareClass: 'D', brandedFare: 'Velko', baseFare: {amount: 40.5}},
    productAvailability: [{category: 'Seat', products: [{code: 'SEAT'}, {}]}],
  },
  inboundFlight: {
    departureAirportCode: 'BCN',
    arrivalAirportCode: 'AMS',
    reservedFare: {fareClass: 'B'},
  },
  financialSummary: {total: 412.4},
};
const {inboundFlight: _, ...oneWay} = booking;

const fare = {
  departureAirportCode: 'BCN',
  arrivalAirportCode: 'AMS',
  carrierCode: 'KB',
  flightNumber: 5002,
  scheduledTimeDeparture: '2024-05-10T08:05:00+02:00',
  fareKey: 'key',
  price: {baseFare: {amount: 55, currencyCode: 'EUR'}},
};

/**
 * Besides the fields it gives the names that start with "mutated_outbound", because
 * `toMatchObject` says nothing about fields that should be absent.
 */
const see = (...args: Parameters<typeof mapBookingDataToGoShowResultScreenView>) => {
  const fields: Record<string, unknown> = mapBookingDataToGoShowResultScreenView(...args);
  return {fields, mutated: Object.keys(fields).filter(name => name.startsWith('mutated_outbound'))};
};

test('a free change of the way back tells what was booked and what was chosen', () => {
  const {fields, mutated} = see(booking, BOUND_TYPE.INBOUND, fare);
  // The chosen flight leaves at 08:05 with an offset of +02:00, and that local time is expected,
  // not 06:05 in UTC.
  expect(fields).toMatchObject({
    booking_type: 'inbound',
    existing_outbound_flight_cost: '40.5',
    existing_outbound_flight_label: 'XX',
    existing_outbound_type_fare: 'Velko',
    existing_outbound_ancillaries: [
      {category: 'Seat', code: 'SEAT', quantity: 1, amount: '0.00'},
      {category: 'Seat', code: '', quantity: 1, amount: '0.00'},
    ],
    existing_total_price_booking: '412.4',
    mutated_inbound_date: '10-05-2024',
    mutated_inbound_time: '08:05',
    mutated_inbound_flight_number: '5002',
    existing_inbound_price_class: 'B',
    nr_adults: 1,
    nr_children: 1,
    nr_babies: 1,
  });
  // The chosen flight is written under the changed direction alone.
  expect(mutated).toEqual([]);
  expect(mapBookingDataToGoShowResultPurchaseFirebase(booking, BOUND_TYPE.INBOUND, fare)).toMatchObject({
    changeflight_direction: 'inbound',
    items: [{item_id: 'BCN-AMS', item_fare_type: 'B', item_flight_combination: 'return|ams-bcn|bcn-ams'}],
    booking_type: 'return',
    nr_seats: 2,
    currency: 'EUR',
  });
});

test('a change of which nothing is known counts as one of the way out', () => {
  const {fields, mutated} = see(oneWay);
  expect(fields).toMatchObject({booking_type: '', my_carrier: '', mutated_outbound_fare_key: ''});
  expect(fields).not.toHaveProperty('existing_inbound_arrival');
  // All eight fields of the chosen flight are there, though empty.
  expect(mutated).toHaveLength(8);
  expect(mapBookingDataToGoShowResultPurchaseFirebase(oneWay)).toMatchObject({
    changeflight_direction: 'outbound',
    items: [],
    booking_type: 'one-way',
    currency: '',
  });
});

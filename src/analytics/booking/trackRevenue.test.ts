/*
 * Runs the same booking through both revenue mappers and compares what they make of it: the order
 * with its new items, and the change with its earlier and new ancillaries. Seats come from the
 * flights themselves, bags from a separate availability. The last test leaves out most of the
 * booking to pin the fallbacks.
 */
import type {ProductCategoryEnum} from '../../common/enums';
import type {ReportedAvailability, ReportedSession} from './bookingRecords.types';
import {mapBookingDataToTrackRevenue, snowplowMapBookingDataToTrackRevenue} from './trackRevenue';

/**
 * The flag decides between new and earlier: true makes the seat part of the order.
 */
const seat = (value: string, isSeatSelectAllowed: boolean) => ({
  passengerBoughtProduct: {code: 'Seat', value},
  isSeatSelectAllowed,
});

/**
 * In UTC this departure falls on the 4th at 01:30, so the expected 3rd at 23:30 proves that the
 * airport's own day and time are kept. The last seat has no product and must show up nowhere.
 * Carrier XX and fare class D are there to trigger the fallbacks KB and A.
 */
const outboundFlight = {
  departureAirportCode: 'AMS',
  arrivalAirportCode: 'BCN',
  carrierCode: 'XX',
  flightNumber: 5001,
  scheduledTimeDeparture: '2024-05-03T23:30:00-02:00',
  reservedFare: {fareClass: 'D', fareCode: 'VELKO1', cabinClass: 'Y'},
  seats: [seat('12A', true), seat('12B', false), {isSeatSelectAllowed: true}],
};
const inboundFlight = {
  departureAirportCode: 'BCN',
  arrivalAirportCode: 'AMS',
  carrierCode: 'KF',
  scheduledTimeDeparture: '2024-05-10T08:00:00Z',
  seats: [seat('3C', true)],
};
/**
 * The mixed case must not matter, and "Dog" must be counted under no type.
 */
const booking: ReportedSession = {
  bookingReference: 'RT7M4K',
  passengers: ['ADULT', 'Adult', 'child', 'Infant', 'Dog'].map(passengerType => ({passengerType})),
  outboundFlight,
  inboundFlight,
  financialSummary: {balanceDue: 12.5},
};

/**
 * Leaving out `isBought` makes a new bag; true means bought earlier and false chosen earlier.
 */
const bag = (amount?: number, isBought?: boolean) => ({
  code: '5B15',
  isSelected: true,
  isBought,
  price: {amount},
});
const bags = (...products: object[]): ReportedAvailability => ({outboundFlight: {passengers: [{products}]}});

const report = (
  session: ReportedSession,
  category: `${ProductCategoryEnum}`,
  availability?: ReportedAvailability,
) => ({
  order: mapBookingDataToTrackRevenue(session, category, availability),
  change: snowplowMapBookingDataToTrackRevenue(session, category, availability),
});

// Stops the clock at 1000, which becomes the end of the transaction id.
beforeEach(() => jest.useFakeTimers({now: 1000}));

test('new seats are an order, earlier ones only a part of the booking', () => {
  const {order, change} = report(booking, 'Seat');
  expect(order).toMatchObject({
    transactionId: 'RT7M4K_1000',
    totalValue: '12.5',
    bookingType: 'return',
    passengerCounts: {nr_adults: 2, nr_children: 1, nr_babies: 1, pax_amount: '3', nr_seats: 3},
  });
  // Seat 12B is missing here because its flag is false; it returns below among the existing
  // ancillaries.
  expect(order.items).toEqual([
    {
      item_list_name: 'my korbelund booking',
      item_id: 'seat',
      item_name: 'seatreservation',
      item_brand: 'xx',
      item_category: 'ancillaries',
      price: 0,
      quantity: 1,
      item_flight_combination: 'return|ams-bcn|bcn-ams',
      item_flight_date: '03-05-2024',
      item_flight_direction: 'outbound',
      item_fare_type: '12A',
    },
    expect.objectContaining({item_flight_direction: 'inbound', item_fare_type: '3C', item_brand: 'kf'}),
  ]);
  expect(change.existingOutboundPayload).toEqual({
    existing_outbound_arrival: 'BCN',
    existing_outbound_date: '03-05-2024',
    existing_outbound_departure: 'AMS',
    existing_outbound_flight_label: 'KB',
    existing_outbound_flight_number: '5001',
    existing_outbound_flight_price_class: 'Y',
    existing_outbound_time: '23:30',
    existing_outbound_fare_key: 'VELKO1',
    existing_outbound_type_fare: 'A',
    existing_outbound_ancillaries: [{category: 'seatreservation', code: '12B', quantity: 1, amount: '0'}],
    mutated_outbound_ancillaries: [{category: 'seatreservation', code: '12A', quantity: 1, amount: '0'}],
  });
  // Seats have no price of their own.
  expect(change).toMatchObject({payments: [{amount: '12.5'}], my_carrier: 'XX'});
});

// The sums are 12.5 + 10.25 = 22.75, rounded to 23, and 0.2, rounded to 0 and therefore replaced
// by the balance of 12.5. In the third row only the new bag of 8 counts. In the last, the bag of
// 30 is in neither list and the other has no price, so the balance is used again.
test.each([
  {name: 'in whole euros', products: [bag(12.5), bag(10.25)], items: 2, existing: 0, amount: '23'},
  {
    name: 'as what is owed when it is next to nothing',
    products: [bag(0.2)],
    items: 1,
    existing: 0,
    amount: '12.5',
  },
  {
    name: 'without what was bought earlier',
    products: [bag(30, true), bag(8)],
    items: 1,
    existing: 1,
    amount: '8',
  },
  {
    name: 'without what was chosen earlier',
    products: [bag(30, false), bag()],
    items: 1,
    existing: 0,
    amount: '12.5',
  },
])('bags are reported $name', ({products, items, existing, amount}) => {
  const {order, change} = report(booking, 'HoldLuggage', bags(...products));
  expect(order.items).toHaveLength(items);
  expect(order.items[0]).toMatchObject({item_id: '5b15', item_name: 'holdluggage'});
  // For bags the field is left out, not sent empty.
  expect(order.items[0]).not.toHaveProperty('item_fare_type');
  expect(change.existingOutboundPayload.existing_outbound_ancillaries).toHaveLength(existing);
  expect(change.mutated_total_price_booking).toBe(amount);
});

test('a booking of which little is known leaves out no field', () => {
  // With only a way back the type is "openjaw", the combination stays empty and the carrier is
  // taken from the inbound flight.
  const {order, change} = report({inboundFlight}, 'Seat');
  expect(order).toMatchObject({transactionId: '', totalValue: '0', bookingType: 'openjaw'});
  expect(order.items).toMatchObject([{item_fare_type: '3C', item_flight_combination: ''}]);
  expect(change).toMatchObject({bookingRef: '', my_carrier: 'KF'});
  // "Lounge" has no item type, so nothing is listed, and the absent inbound flight is still
  // described with empty texts.
  expect(report({outboundFlight}, 'Lounge').change.existingInboundPayload).toMatchObject({
    existing_inbound_arrival: '',
    existing_inbound_date: '',
    existing_inbound_time: '',
    existing_inbound_flight_label: 'KB',
    mutated_inbound_ancillaries: [],
  });
});

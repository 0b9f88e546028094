/*
 * Checks how an open booking becomes what the pages show: which flights are outbound and inbound,
 * what each passenger has bought, and whether money is owed. Nearly all cases go through the
 * conversion of a whole session with a fixed clock, so the helpers for flights, products and
 * payments are tested by their combined result. The last test converts a single passenger
 * directly.
 */
import {PassengerTypeEnum} from '../common/enums';
import {convertPassengerToDto, convertSessionApiToDTO, type SessionTripHint} from './convertSession';
import type {FinancialSummary} from './wire/money';
import type {ProductCategoryAvailability, SelectedProduct} from './wire/products';
import type {SelectedFlight, Session} from './wire/session';

/**
 * Passed in as the current time, so that departures and default birth dates do not depend on the
 * day the tests run.
 */
const NOW = Date.parse('2025-04-01T12:00:00Z');

const convert = (session: Partial<Session>, hint: SessionTripHint = {}) =>
  convertSessionApiToDTO({sessionId: 's1', bookingReference: 'RT7M4K', ...session}, hint, NOW);

/**
 * The id doubles as the route: AMSBCN flies from AMS to BCN. Cases with two flights on one route
 * therefore have to override the id.
 */
const flight = (flightId: string, scheduledTimeDeparture?: string): SelectedFlight => ({
  flightId,
  departureAirportCode: flightId.slice(0, 3),
  arrivalAirportCode: flightId.slice(3),
  scheduledTimeDeparture,
});

describe('the flights of a booking', () => {
  // The order of a return trip is decided by comparing these as text, which matches the order in
  // time because both have the same form and offset.
  const [out, back] = ['2025-06-03T09:00:00+02:00', '2025-06-10T09:00:00+02:00'];
  const toAmsterdam = {departureAirportCode: 'BCN', arrivalAirportCode: 'AMS'};
  const toPorto = {departureAirportCode: 'BCN', arrivalAirportCode: 'OPO'};

  // Rules are tried in order. A lone flight is taken whatever the hint says; a third or later
  // flight wins by its id; two opposite routes make a return trip, with the first flight outbound
  // only if both times are known and its own is earlier. After that the route of the hint goes
  // before its id, so AMS to BCN picks AMSBCN although the id says BCNOPO. The id decides between
  // flights on the same route, and when nothing matches the second flight is taken.
  test.each<{
    name: string;
    flights?: SelectedFlight[];
    hint?: SessionTripHint;
    outbound?: string;
    inbound?: string;
  }>([
    {name: 'none', outbound: undefined},
    {name: 'one', flights: [flight('AMSBCN')], hint: toPorto, outbound: 'AMSBCN'},
    {
      name: 'there and back',
      flights: [flight('AMSBCN', out), flight('BCNAMS', back)],
      hint: toAmsterdam,
      outbound: 'AMSBCN',
      inbound: 'BCNAMS',
    },
    {
      name: 'back before there',
      flights: [flight('AMSBCN', back), flight('BCNAMS', out)],
      outbound: 'BCNAMS',
      inbound: 'AMSBCN',
    },
    {
      name: 'there and back, one without a time',
      flights: [flight('AMSBCN', out), flight('BCNAMS')],
      outbound: 'BCNAMS',
      inbound: 'AMSBCN',
    },
    {
      name: 'two legs, on the first',
      flights: [flight('AMSBCN', out), flight('BCNOPO', back)],
      hint: {departureAirportCode: 'AMS', arrivalAirportCode: 'BCN', flightId: 'BCNOPO'},
      outbound: 'AMSBCN',
    },
    {
      name: 'two legs, on the second',
      flights: [flight('AMSBCN', out), flight('BCNOPO', back)],
      hint: toPorto,
      outbound: 'BCNOPO',
    },
    {
      name: 'three legs, on the last',
      flights: [flight('AMSBCN'), flight('BCNOPO'), flight('OPOLIS')],
      hint: {flightId: 'OPOLIS'},
      outbound: 'OPOLIS',
    },
    {
      name: 'the same way on two days, on the second',
      flights: [flight('AMSBCN', out), {...flight('AMSBCN', back), flightId: 'later'}],
      hint: {departureAirportCode: 'AMS', arrivalAirportCode: 'BCN', flightId: 'later'},
      outbound: 'later',
    },
    {
      name: 'there and back, and on to somewhere else',
      flights: [flight('AMSBCN', out), flight('BCNAMS', back), flight('AMSLIS')],
      hint: {departureAirportCode: 'AMS', arrivalAirportCode: 'LIS', flightId: 'AMSLIS'},
      outbound: 'AMSLIS',
    },
    {
      name: 'two legs, on one that has gone',
      flights: [flight('AMSBCN'), flight('BCNOPO')],
      hint: {flightId: 'AMSLIS'},
      outbound: 'BCNOPO',
    },
  ])('$name', ({flights, hint, outbound, inbound}) => {
    // A case without `inbound` also asserts that there is no return flight.
    const {outboundFlight, inboundFlight} = convert({flights}, hint);
    expect([outboundFlight?.flightId, inboundFlight?.flightId]).toEqual([outbound, inbound]);
  });

  // 13:59 at +02:00 is 11:59 UTC, a minute before the fixed time, and 14:01 is a minute after it.
  // Without a time a flight never counts as departed.
  test.each([
    {departure: '2025-04-01T13:59:00+02:00', isFlightDeparted: true},
    {departure: '2025-04-01T14:01:00+02:00', isFlightDeparted: false},
    {departure: undefined, isFlightDeparted: false},
  ])('a departure at $departure is in the past: $isFlightDeparted', ({departure, isFlightDeparted}) => {
    expect(convert({flights: [flight('AMSBCN', departure)]}).outboundFlight).toMatchObject({
      isFlightDeparted,
    });
  });
});

describe('what a passenger has', () => {
  const passengers = [
    {passengerNumber: 1, firstName: 'Noor', lastName: 'de Vries', infant: {firstName: 'Pim'}},
    {passengerNumber: 2, firstName: 'Lot', lastName: 'de Vries'},
  ];
  const option = {isSelected: false, isEligible: true};
  // Offers the product to both passengers, but only passenger 1 can have bought it. The product in
  // front, which nobody bought, shows that the search goes by `isBought` and not by position.
  const sell = (category: string, code: string, isBought: boolean): ProductCategoryAvailability => ({
    category,
    products: [{code, availabilityCount: 9}],
    passengers: passengers.map(({passengerNumber}) => ({
      passengerNumber,
      products: [
        {...option, code: 'Other'},
        {...option, code, isBought: isBought && passengerNumber === 1},
      ],
    })),
  });
  const getProducts = (availability: ProductCategoryAvailability[], products?: SelectedProduct[]) =>
    convert({passengers, products, flights: [{...flight('AMSBCN'), productAvailability: availability}]})
      .outboundFlight?.products;

  test('is the first that was bought, with the weight of a bag', () => {
    // The weight is the number behind the code for hold luggage, so 5B20 gives 20. The lounge is
    // returned as it was bought, without a value.
    const products = getProducts([sell('HoldLuggage', '5B20', true), sell('Lounge', 'LOUG', true)]);
    expect(products).toMatchObject({
      HoldLuggage: [{infant: {firstName: 'Pim'}, passengerBoughtProduct: {code: '5B20', value: 20}}, {}],
      Lounge: [{passengerBoughtProduct: {...option, code: 'LOUG', isBought: true}}, {}],
    });
    // The empty object above matches anything, so the absence for passenger 2 needs its own check.
    expect(products?.HoldLuggage?.[1]?.passengerBoughtProduct).toBeUndefined();
  });

  test('may be a cabin bag of before, on the same flight and of the same passenger alone', () => {
    const bought = (flightId: string, passengerNumber: number) => ({
      code: 'FHLP',
      flightId,
      passengers: [{passengerNumber, isSelected: true, isBought: true}],
    });
    // The flight converted is AMSBCN. The earlier bag of passenger 1 belongs to BCNAMS and is
    // ignored, which leaves the CLUG from the offer. That of passenger 2 fits both flight and
    // passenger, so it is reported under the present code, with the old one in `previousCode`,
    // although the offer says nothing was bought.
    const products = getProducts(
      [sell('CabinLuggage', 'CLUG', true)],
      [bought('BCNAMS', 1), bought('AMSBCN', 2)],
    );
    expect(products?.CabinLuggage?.map(({passengerBoughtProduct}) => passengerBoughtProduct)).toEqual([
      {...option, code: 'CLUG', isBought: true},
      {code: 'CLUG', isSelected: true, isEligible: false, isBought: true, previousCode: 'FHLP'},
    ]);
  });

  test('may be a seat, which counts by its reference', () => {
    // Passenger 3 is not in the booking and has no seat reference; `isBought` on the seat itself
    // is not looked at.
    const seats = [
      {passengerNumber: 1, seatReference: '12A', seatDesignator: '12A', isSeatSelectAllowed: true},
      {passengerNumber: 3, isBought: true},
    ];
    // `toEqual` ignores keys that are undefined, so the second entry passes with just its number
    // although the converter also sets the names and the product.
    expect(convert({passengers, flights: [{...flight('AMSBCN'), seats}]}).outboundFlight?.seats).toEqual([
      {
        passengerNumber: 1,
        firstName: 'Noor',
        lastName: 'de Vries',
        infant: {firstName: 'Pim'},
        seatReference: '12A',
        isSeatSelectAllowed: true,
        passengerBoughtProduct: {
          code: 'Seat',
          value: '12A',
          isBought: true,
          isSelected: true,
          isEligible: true,
        },
      },
      {passengerNumber: 3},
    ]);
  });
});

describe('the money', () => {
  const pay = (paymentDate: string, paymentStatus: 'Pending' | 'Declined') => ({
    paymentDate,
    paymentStatus,
    paymentType: 'iDEAL',
  });
  // The pending payment is a day later, so it is the newest when both are present.
  const [declined, pending] = [pay('2025-03-05', 'Declined'), pay('2025-03-06', 'Pending')];

  // Only the newest payment counts. Money is outstanding if that one was declined and the balance
  // is above 0, so a balance of 45.5 without any payment is not reported. With both payments the
  // later, pending one hides the declined one.
  test.each<{name: string; money?: Partial<FinancialSummary> | null; outstanding: boolean; pending: boolean}>(
    [
      {name: 'that is unknown', outstanding: false, pending: false},
      {name: 'that is null', money: null, outstanding: false, pending: false},
      {
        name: 'owed after a declined payment',
        money: {balanceDue: 45.5, incompletePayments: [declined]},
        outstanding: true,
        pending: false,
      },
      {
        name: 'no longer owed after a declined payment',
        money: {balanceDue: 0, incompletePayments: [declined]},
        outstanding: false,
        pending: false,
      },
      {
        name: 'on its way, after a declined payment',
        money: {balanceDue: 45.5, incompletePayments: [declined, pending]},
        outstanding: false,
        pending: true,
      },
      {
        name: 'owed, without a payment',
        money: {balanceDue: 45.5, incompletePayments: []},
        outstanding: false,
        pending: false,
      },
    ],
  )('$name', ({money, outstanding, pending}) => {
    // The booking has no display reference of its own, so the plain reference takes its place.
    expect(convert({financialSummary: money as FinancialSummary})).toMatchObject({
      displayBookingReference: 'RT7M4K',
      isOutstandingPaymentExist: outstanding,
      isPendingPaymentExist: pending,
    });
  });
});

test('a passenger of whom little is known is an adult without a name', () => {
  // The type is compared with its exact case, so "child" is not "Child" and gives an adult. A
  // missing birth date becomes the time passed in, and a missing `quillmarkNumber` becomes -1.
  expect(convertPassengerToDto({passengerNumber: 1, passengerType: 'child'}, NOW)).toMatchObject({
    type: PassengerTypeEnum.ADULT,
    firstName: '',
    quillmarkNumber: -1,
    dateOfBirth: '2025-04-01T12:00:00.000Z',
    number: 1,
  });
});

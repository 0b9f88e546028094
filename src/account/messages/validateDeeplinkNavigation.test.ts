import type {CheckInFlightDTO} from '../../checkin/checkInSlice';
import type {SelectedFlightDTO} from '../../shopping/shoppingSlice';
import {validateDeeplinkNavigation} from './validateDeeplinkNavigation';

const HOUR = 3_600_000;

type Option = {code?: string; isEligible?: boolean; isBought?: boolean};

/** One passenger for each option. */
const sell = (category: string, codes: string[], options: Option[]) => ({
  category,
  products: codes.map(code => ({code, availabilityCount: 1})),
  passengers: options.map(({code = codes[0] ?? '', isEligible = true, isBought}, index) => ({
    passengerNumber: index + 1,
    products: [{code, isEligible, isBought, isSelected: false}],
  })),
});

const holdBags = (...options: Option[]): Partial<SelectedFlightDTO> => ({
  productAvailability: [sell('HoldLuggage', ['5B15', '5B40', '5B20'], options)],
});

const cabinBags = (count: number | undefined, ...options: Option[]): Partial<SelectedFlightDTO> => {
  const sales = sell('HandLuggage', ['CLUG'], options);
  return {
    productAvailability: [sales],
    products: {
      CabinLuggage: sales.passengers.map(passenger => ({
        ...passenger,
        passengerBoughtProduct: passenger.products.find(({isBought}) => isBought),
      })),
    },
    cabinLuggageAvailabilityCount: count,
  };
};

const seats = (
  ...taken: {isSeatSelectAllowed?: boolean; isBought?: boolean}[]
): Partial<SelectedFlightDTO> => ({
  seats: taken.map(({isSeatSelectAllowed = true, isBought}, index) => ({
    passengerNumber: index + 1,
    isSeatSelectAllowed,
    passengerBoughtProduct: isBought
      ? {code: 'Seat', isBought, isSelected: true, isEligible: true}
      : undefined,
  })),
});

type CheckInPassenger = CheckInFlightDTO['passengers'][number];
const allowed = {checkInStatus: 'Allowed'} as CheckInPassenger;
const checkedIn = {checkInStatus: 'CheckedIn'} as CheckInPassenger;

/** What becomes of an offer for the flight back. */
const validate = (
  category: string,
  flight: Partial<SelectedFlightDTO>,
  {flightId = 'back', isCheckInOpen = false, closesIn = HOUR, passengers = [allowed, checkedIn]} = {},
) =>
  validateDeeplinkNavigation(
    category,
    {inboundFlight: {flightId: 'back', seats: [], ...flight} as SelectedFlightDTO},
    [{flightId, isCheckInOpen, checkInClosedTime: new Date(Date.now() + closesIn).toISOString(), passengers}],
    'back',
  );

const bought = {isBought: true};
const refused = {isEligible: false};

test.each([
  ['hold_luggage', 'for one who may', holdBags(refused, {}), undefined],
  ['hold_luggage', 'for nobody who may', holdBags(refused), 'passengers_not_eligible'],
  ['hold_luggage', 'that is not sold', {}, 'passengers_not_eligible'],
  ['hold_luggage', 'with lighter bags bought', holdBags({code: '5B20', ...bought}), undefined],
  ['hold_luggage', 'with the heaviest', holdBags({code: '5B40', ...bought}), 'product_already_purchased'],
  ['cabin_luggage', 'for all', cabinBags(2, {}, bought), undefined],
  ['cabin_luggage', 'for all but one', cabinBags(2, {}, refused), 'passengers_not_eligible'],
  ['cabin_luggage', 'that is sold out', cabinBags(0, {}, bought), 'product_not_available'],
  ['cabin_luggage', 'of an unknown number', cabinBags(undefined, {}), 'product_not_available'],
  ['cabin_luggage', 'that all have', cabinBags(0, bought, bought), 'product_already_purchased'],
  ['seat_selection', 'for one who stands', seats({}, bought), undefined],
  ['seat_selection', 'without seats', seats(), undefined],
  [
    'seat_selection',
    'for one who may not',
    seats({}, {isSeatSelectAllowed: false}),
    'passengers_not_eligible',
  ],
  ['seat_selection', 'that all have', seats(bought, bought), 'product_already_purchased'],
])('an offer of %s %s', (category, _, flight, fallbackReason) => {
  expect(validate(category, flight)).toEqual({
    shouldNavigateToProductScreen: !fallbackReason,
    tabToSelect: 'Inbound',
    fallbackReason,
  });
});

test.each([
  ['of another flight', {flightId: 'out'}, 'check_in_closed'],
  ['that is over', {closesIn: -HOUR}, 'check_in_closed'],
  ['that all have done', {passengers: [checkedIn]}, 'check_in_closed'],
  ['of nobody', {passengers: []}, 'check_in_closed'],
  ['that is open', {isCheckInOpen: true}, 'check_in_opened'],
])('a seat with a check-in %s', (_, checkIn, fallbackReason) => {
  expect(validate('seat_selection', seats({isSeatSelectAllowed: false}), checkIn)).toMatchObject({
    fallbackReason,
  });
});

test('an offer of something else, or without an answer, has no tab', () => {
  expect(validate('toString', {})).toEqual({
    shouldNavigateToProductScreen: false,
    fallbackReason: 'invalid_offer_category',
  });
  expect(validateDeeplinkNavigation('seat_selection', {}, undefined, 'back')).toEqual({
    shouldNavigateToProductScreen: false,
    fallbackReason: 'api_failure',
  });
});

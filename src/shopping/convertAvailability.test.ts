import {
  convertCabinLuggageAvailabilityApiToDto,
  convertHoldLuggageAvailabilityApiToDto,
  convertLoungeAvailabilityApiToDto,
} from './convertAvailability';
import type {SelectedFlightDTO} from './convertSession';
import type {PassengerProductSelection, ProductAvailability} from './wire/products';
import type {Session} from './wire/session';

const euro = (amount: number) => ({amount, currency: 'EUR'});
const offer = (code: string, amount: number): ProductAvailability => ({
  code,
  availabilityCount: 9,
  price: euro(amount),
});
const option = (code: string, state: Partial<PassengerProductSelection> = {}) => ({
  code,
  isSelected: false,
  isEligible: true,
  ...state,
});
const BOUGHT = {isBought: true, isSelected: false, isEligible: false};

const live = {
  outboundFlight: {flightId: 'F1'} as SelectedFlightDTO,
  passengers: [{passengerNumber: 1, infant: {firstName: 'Pim'}, quillmarkNumber: 7}],
};
const sell = (
  category: string,
  products: ProductAvailability[],
  ...passengers: PassengerProductSelection[][]
): Session => ({
  sessionId: 's1',
  flights: [
    {
      flightId: 'F1',
      productAvailability: [
        {
          category,
          products,
          passengers: passengers.map((options, index) => ({passengerNumber: index + 1, products: options})),
        },
      ],
    },
  ],
});

describe('hold bags', () => {
  const offers = [offer('5B15', 20), offer('5B20', 30), offer('5B30', 45), offer('5B40', 60)];
  const codes = offers.map(({code}) => code);

  test.each<{
    name: string;
    options: PassengerProductSelection[];
    offers?: ProductAvailability[];
    prices: Record<string, number>;
    selected?: string;
    isMax?: boolean;
  }>([
    {
      name: 'cost what they cost to who has none',
      options: codes.map(code => option(code)),
      prices: {'5B00': 0, '5B15': 20, '5B20': 30, '5B30': 45, '5B40': 60},
      selected: '5B00',
    },
    {
      name: 'leave no bag unselected once one is selected',
      options: [option('5B15'), option('5B20', {isSelected: true})],
      prices: {'5B00': 0, '5B15': 20, '5B20': 30},
      selected: '5B20',
    },
    {
      name: 'cost the difference to who has one, and lighter ones are gone',
      options: [
        option('5B15', {isEligible: false}),
        option('5B20', BOUGHT),
        ...codes.slice(2).map(code => option(code)),
      ],
      prices: {'5B20': 0, '5B30': 15, '5B40': 30},
    },
    {
      name: 'give money back for a lighter one that may still be had',
      options: [option('5B15'), option('5B20', BOUGHT)],
      prices: {'5B15': -10, '5B20': 0},
    },
    {
      name: 'go by what the passenger paid',
      options: [option('5B20', {...BOUGHT, price: euro(25)}), option('5B30')],
      prices: {'5B20': 5, '5B30': 20},
    },
    {
      name: 'cost their full price after one that was free',
      options: [option('5B20', {...BOUGHT, price: euro(0)}), option('5B30')],
      prices: {'5B20': 30, '5B30': 45},
    },
    {
      name: 'never cost less than nothing',
      options: [option('5B15')],
      offers: [offer('5B15', -5)],
      prices: {'5B00': 0, '5B15': 0},
      selected: '5B00',
    },
    {
      name: 'know the heaviest',
      options: [option('5B40', BOUGHT)],
      prices: {'5B40': 0},
      isMax: true,
    },
  ])('$name', ({options, offers: sold = offers, prices, selected, isMax = false}) => {
    const {outboundFlight} = convertHoldLuggageAvailabilityApiToDto(sell('HoldLuggage', sold, options), live);
    const products = outboundFlight?.passengers?.[0]?.products ?? [];
    expect(Object.fromEntries(products.map(({code, price}) => [code, price?.amount]))).toEqual(prices);
    expect(products.find(({isSelected}) => isSelected)?.code).toBe(selected);
    expect(outboundFlight).toMatchObject({isLuggageMax: isMax, passengers: [{isMaxBaggage: isMax}]});
  });

  test('no bag is not said to be bought or not', () => {
    const session = sell('HoldLuggage', offers, [option('5B15')]);
    const {outboundFlight} = convertHoldLuggageAvailabilityApiToDto(session, live);
    expect(outboundFlight?.passengers?.[0]?.products[0]).not.toHaveProperty('isBought');
  });
});

describe('cabin bags', () => {
  const clug = offer('CLUG', 25);
  const earlierBag = {
    code: 'FHL',
    flightId: 'F1',
    passengers: [{passengerNumber: 1, isSelected: true, isBought: true}],
  };

  test('one that was sold under another code is a bought one at the price of today', () => {
    const session = sell('CabinLuggage', [clug], [option('CLUG')], [option('CLUG')]);
    const {outboundFlight} = convertCabinLuggageAvailabilityApiToDto(
      {...session, products: [earlierBag]},
      live,
    );
    expect(outboundFlight).toEqual({
      flightId: 'F1',
      products: [clug],
      isAllProductBought: false,
      passengers: [
        {
          passengerNumber: 1,
          infant: {firstName: 'Pim'},
          products: [{...BOUGHT, isSelected: true, code: 'CLUG', price: euro(25)}],
        },
        {passengerNumber: 2, products: [option('CLUG')]},
      ],
    });
  });

  test.each([
    {name: 'everybody has one', options: [option('CLUG', BOUGHT)], isAllProductBought: true},
    {name: 'somebody can have none', options: [], isAllProductBought: false},
  ])('all are bought when $name: $isAllProductBought', ({options, isAllProductBought}) => {
    const session = sell('CabinLuggage', [clug], [option('CLUG', BOUGHT)], options);
    const {outboundFlight} = convertCabinLuggageAvailabilityApiToDto(session, live);
    expect(outboundFlight).toMatchObject({isAllProductBought});
  });
});

describe('the lounge', () => {
  const reduced = {...offer('LOUG', 35), originalPrice: euro(50)};

  test.each([
    {name: 'at its price', offers: [offer('LOUG', 35)], own: undefined, price: 35, original: undefined},
    {name: 'for less than others', offers: [offer('LOUG', 35)], own: euro(25), price: 25, original: 35},
    {
      name: 'for more than others',
      offers: [offer('LOUG', 35)],
      own: euro(40),
      price: 40,
      original: undefined,
    },
    {name: 'at a reduction', offers: [reduced], own: euro(25), price: 25, original: 50},
  ])('$name', ({offers, own, price, original}) => {
    const session = sell('Lounge', offers, [option('LOUG', {price: own})]);
    const {outboundFlight, inboundFlight} = convertLoungeAvailabilityApiToDto(session, live);
    const [passenger] = outboundFlight?.passengers ?? [];
    expect(passenger).toMatchObject({quillmarkNumber: 7, products: [{price: euro(price)}]});
    expect(passenger?.products[0]?.originalPrice?.amount).toBe(original);
    expect(inboundFlight).toBeUndefined();
  });
});

test('what a flight does not sell is missed in bags and not in the lounge', () => {
  const session = {sessionId: 's1', flights: [{flightId: 'F1', productAvailability: []}]};
  expect(() => convertCabinLuggageAvailabilityApiToDto(session, live)).toThrow();
  expect(() => convertHoldLuggageAvailabilityApiToDto(session, live)).toThrow();
  expect(convertLoungeAvailabilityApiToDto(session, live).outboundFlight).toEqual({
    flightId: 'F1',
    passengers: [],
    products: [],
  });
});

test('without a flight back nothing is sold for it', () => {
  const oneWay = {outboundFlight: undefined, passengers: []};
  const session = {sessionId: 's1'};
  expect(convertCabinLuggageAvailabilityApiToDto(session, oneWay).inboundFlight).toEqual({});
  expect(convertHoldLuggageAvailabilityApiToDto(session, oneWay).inboundFlight).toEqual({isLuggageMax: true});
});

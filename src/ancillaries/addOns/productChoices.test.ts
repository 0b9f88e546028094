import type {PassengerProductsDTO, ProductOptionDTO, SelectedFlightDTO} from '../../shopping/shoppingSlice';
import {
  type Bound,
  getChanges,
  getPlacesText,
  getTotalAmount,
  handleUpdatePassengers,
} from './productChoices';
import {getHoldLuggageDropdownOptionsForPassenger} from './weightOptions';

type State = 'open' | 'bought';
const euros = (amount: number) => ({amount, currency: 'EUR'});

/** What a passenger has of each product, by its code. */
const write = (passengerNumber: number, held: Record<string, State | undefined>): PassengerProductsDTO => ({
  passengerNumber,
  products: Object.entries(held).map(
    ([code, state]): ProductOptionDTO => ({
      code,
      isSelected: state === 'open',
      isBought: state === 'bought',
      isEligible: state !== 'bought',
      price: euros(code === '5B20' ? 0 : 25),
      ...(code.startsWith('5B') && {value: Number(code.slice(2))}),
    }),
  ),
});

const createBound = (
  flightId: string,
  before: PassengerProductsDTO[],
  after: PassengerProductsDTO[],
): Bound => ({
  flight: {flightId} as SelectedFlightDTO,
  sales: {flightId, passengers: before, products: []},
  passengers: after,
});

const bag = (passengerNumber: number, state?: State) => write(passengerNumber, {CLUG: state});
const hold = (held: Record<string, State | undefined>) => [
  write(1, {'5B00': undefined, '5B20': undefined, '5B30': undefined, ...held}),
];

test('removals and additions name each flight and product once, the way out first', () => {
  const bounds = [
    createBound(
      'out',
      [bag(1, 'open'), bag(2), bag(3), bag(4, 'bought')],
      [bag(1), bag(2, 'open'), bag(3, 'open'), bag(4)],
    ),
    createBound('back', [bag(1), bag(2, 'open')], [bag(1, 'open'), bag(2, 'open')]),
  ];
  expect(getChanges(bounds)).toEqual({
    removals: [{flightId: 'out', code: 'CLUG', passengerNumbers: [1]}],
    additions: [
      {flightId: 'out', code: 'CLUG', passengerNumbers: [2, 3]},
      {flightId: 'back', code: 'CLUG', passengerNumbers: [1]},
    ],
  });
});

type HoldCase = Record<'before' | 'after', Record<string, State>> & {
  name: string;
  addition?: string;
  removal?: string;
};

test.each<HoldCase>([
  {name: 'a bag at no cost is a bag', before: {'5B00': 'open'}, after: {'5B20': 'open'}, addition: '5B20'},
  {name: 'a bag replaces another', before: {'5B30': 'open'}, after: {'5B20': 'open'}, addition: '5B20'},
  {name: '0 kg takes a bag away', before: {'5B30': 'open'}, after: {'5B00': 'open'}, removal: '5B30'},
  {name: 'no choice takes it away, too', before: {'5B30': 'open'}, after: {}, removal: '5B30'},
  {name: 'the app’s own 0 kg is never removed', before: {'5B00': 'open'}, after: {}},
  {
    name: 'the bag that was paid comes back',
    before: {'5B20': 'bought', '5B30': 'open'},
    after: {'5B20': 'bought'},
    addition: '5B20',
  },
])('of hold luggage $name', ({before, after, addition, removal}) => {
  const {additions, removals} = getChanges([createBound('out', hold(before), hold(after))], true);
  expect([additions[0]?.code, removals[0]?.code]).toEqual([addition, removal]);
});

test.each([
  {count: 3, states: [undefined, undefined, undefined], text: ''},
  {count: 2, states: [undefined, undefined, undefined], text: '2 left'},
  {count: 2, states: ['open', undefined, undefined], text: 'last one'},
  {count: 2, states: ['open', 'open', undefined], text: 'sold out'},
  {count: 2, states: ['open', 'open'], text: ''},
  {count: 0, states: ['bought'], text: ''},
  {count: 0, states: ['bought', undefined], text: 'sold out'},
] as const)('with $count on sale for $states it says "$text"', ({count, states, text}) => {
  const passengers = states.map((state, index) => bag(index + 1, state));
  const bound = createBound('out', passengers, passengers);
  bound.sales.products = [{code: 'CLUG', availabilityCount: count}];
  const texts = {soldOut: 'sold out', oneSpot: 'last one', severalSpots: '{{spots}} left'};
  expect(getPlacesText(bound, 'CLUG', texts)).toBe(text);
});

test.each([
  {
    name: 'a weight takes the place of another',
    passengers: hold({'5B00': 'open'}),
    code: '5B30',
    chosen: ['5B30'],
  },
  {
    name: 'a weight stays when it is confirmed',
    passengers: hold({'5B30': 'open'}),
    code: '5B30',
    chosen: ['5B30'],
  },
  {name: 'a second press leaves a cabin bag', passengers: [bag(1, 'open')], code: 'CLUG', chosen: []},
])('$name', ({passengers, code, chosen}) => {
  const [passenger] = handleUpdatePassengers(passengers, 1, code);
  expect(passenger?.products.filter(({isSelected}) => isSelected).map(product => product.code)).toEqual(
    chosen,
  );
});

test('only what is not paid costs anything', () => {
  const out = createBound('out', [], [...hold({'5B30': 'open'}), bag(2, 'bought')]);
  const back = createBound('back', [], [bag(3, 'open')]);
  back.sales.products = [{code: 'CLUG', availabilityCount: 1, price: euros(19)}];
  expect(getTotalAmount([out, back])).toEqual(euros(44));
});

test('weights say what they cost more, and what is sold out is no choice', () => {
  const products = [
    {code: '5B20', availabilityCount: 4},
    {code: '5B30', availabilityCount: 1},
    {code: '5B40', availabilityCount: 0},
  ];
  const getOptions = (held: Record<string, State | undefined>, ofAnother: Record<string, State> = {}) => {
    const passengers = [write(1, held), write(2, ofAnother)] as const;
    const bound = {...createBound('out', [], [...passengers]), sales: {products}};
    const {options, selected} = getHoldLuggageDropdownOptionsForPassenger('booked', passengers[0], bound);
    return {labels: options.map(({label}) => label), selected: selected?.label};
  };
  expect(getOptions({'5B00': undefined, '5B20': undefined, '5B30': undefined, '5B40': undefined})).toEqual({
    labels: ['0 kg', '20 kg (+€0)', '30 kg (+€25)'],
    selected: '0 kg',
  });
  expect(getOptions({'5B20': 'bought', '5B30': 'open'})).toEqual({
    labels: ['20 kg (booked)', '30 kg (+€25)'],
    selected: '30 kg (+€25)',
  });
  // Once the check-in has closed.
  const closed = {passengerNumber: 1, products: hold({}).flatMap(({products}) => products)};
  closed.products = closed.products.map(product => ({...product, isEligible: false}));
  const bound = {...createBound('out', [], [closed]), sales: {products}};
  expect(getHoldLuggageDropdownOptionsForPassenger('booked', closed, bound).options).toHaveLength(1);
  // The last one of 30 kg.
  expect(getOptions({'5B20': 'bought', '5B30': undefined}, {'5B30': 'open'}).labels).toEqual([
    '20 kg (booked)',
  ]);
});

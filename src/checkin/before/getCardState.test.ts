import {getCardState, PreCheckInAncillaryCardState, sortCards} from './getCardState';

const {Add, SoldOut, Added} = PreCheckInAncillaryCardState;

/** A product with what is left of it, and which of two passengers bought what. */
const sell = (code: string, availabilityCount: number | undefined, ...bought: (string | undefined)[]) => ({
  products: availabilityCount === undefined ? [] : [{code, availabilityCount}],
  passengers: [0, 1].map(index => ({
    products: [{code: bought[index] ?? code, isEligible: true, isBought: bought[index] !== undefined}],
  })),
});

test.each([
  {name: 'is not told about', sales: undefined, code: 'CLUG', state: Add},
  {name: 'everybody has', sales: sell('CLUG', 4, 'CLUG', 'CLUG'), code: 'CLUG', state: Added},
  {name: 'nobody can have any more', sales: sell('CLUG', 0), code: 'CLUG', state: SoldOut},
  {name: 'one has and nobody else can have', sales: sell('CLUG', 0, 'CLUG'), code: 'CLUG', state: SoldOut},
  {name: 'one has, a lounge that is full', sales: sell('LOUG', 0, 'LOUG'), code: 'LOUG', state: Added},
  {
    name: 'one has, a lounge without a count',
    sales: sell('LOUG', undefined, 'LOUG'),
    code: 'LOUG',
    state: Added,
  },
  {name: 'one has, a lounge with room', sales: sell('LOUG', 2, 'LOUG'), code: 'LOUG', state: Add},
  {name: 'nobody has, a lounge that is full', sales: sell('LOUG', 0), code: 'LOUG', state: SoldOut},
  {name: 'everybody has in a smaller size', sales: sell('5B23', 3, '5B20', '5B20'), code: '5B23', state: Add},
])('what $name is $state', ({sales, code, state}) => {
  expect(getCardState(sales, code)).toBe(state);
});

test('what can be bought comes first, and what everybody has comes last', () => {
  const cards = [
    {name: 'cabin', state: Added},
    {name: 'hold', state: Add},
    {name: 'lounge', state: SoldOut},
  ];
  expect(sortCards(cards).map(({name}) => name)).toEqual(['hold', 'lounge', 'cabin']);
});

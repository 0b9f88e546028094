import {
  getAvailabilityCount,
  getHighestProductCodeByValue,
  hasEligibleOrBoughtPassenger,
  hasEligiblePassengerAmongNotBought,
  isAnyPassengerEligibleForProduct,
  isBoughtForAllPassengers,
} from './productAvailability';

const bought = {code: 'LOUG', isBought: true, isEligible: true};
const eligible = {code: 'LOUG', isEligible: true};
const other = {code: 'CLUG', isBought: true, isEligible: true};
const refused = {code: 'LOUG', isEligible: false};

test.each([
  {options: [bought], all: true, eligibleOrBought: true, stillEligible: false},
  {options: [bought, eligible], all: false, eligibleOrBought: true, stillEligible: true},
  {options: [other, refused], all: false, eligibleOrBought: false, stillEligible: false},
  {options: [], all: false, eligibleOrBought: false, stillEligible: false},
])('of the lounge, passengers with $options', ({options, all, eligibleOrBought, stillEligible}) => {
  const sales = {category: 'Lounge', passengers: options.map(option => ({products: [option]}))};
  expect(isBoughtForAllPassengers(sales, 'LOUG')).toBe(all);
  expect(hasEligibleOrBoughtPassenger(sales, 'LOUG')).toBe(eligibleOrBought);
  expect(hasEligiblePassengerAmongNotBought(sales, 'LOUG')).toBe(stillEligible);
  // Whatever is sold under the category.
  expect(isAnyPassengerEligibleForProduct([sales], 'Lounge')).toBe(
    options.some(({isEligible}) => isEligible),
  );
  expect(isAnyPassengerEligibleForProduct([sales], 'CabinLuggage')).toBe(false);
});

test('the heaviest bag is told by its digits', () => {
  const products = ['CLUG9', '5B15', '5B20', '5B10'].map(code => ({code}));
  expect(getHighestProductCodeByValue({products}, '5B')).toBe('5B20');
  expect(getHighestProductCodeByValue({products: []}, '5B')).toBeUndefined();
});

test('as many are left as of the product of which most are', () => {
  const products = [
    {code: '5B15'},
    {code: '5B20', availabilityCount: 3},
    {code: '5B40', availabilityCount: 1},
  ];
  expect([getAvailabilityCount({products}), getAvailabilityCount({}), getAvailabilityCount()]).toEqual([
    3, 0, 0,
  ]);
});

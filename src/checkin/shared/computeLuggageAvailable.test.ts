import type {Sales} from '../../shopping/shared/productAvailability';
import {computeLuggageAvailable} from './computeLuggageAvailable';

type Has = 'bought' | 'may' | 'nothing';

const sell = (code: string, availabilityCount: number, ...passengers: Has[]): Sales => ({
  products: [{code, availabilityCount}],
  passengers: passengers.map(has => ({
    products: [{code, isBought: has === 'bought', isEligible: has === 'may'}],
  })),
});
const soldOut = sell('CLUG', 0, 'may', 'may');
const cabinForAll = {...sell('CLUG', 4, 'bought', 'bought'), isAllProductBought: true};
const heaviestForAll = {...sell('5B40', 9, 'bought', 'bought'), isLuggageMax: true};

test.each([
  {
    name: 'cabin bags are sold out, and hold bags are not',
    cabin: soldOut,
    hold: sell('5B40', 9, 'may', 'may'),
    is: true,
  },
  {name: 'all bags are sold out', cabin: soldOut, hold: sell('5B40', 0, 'may', 'may'), is: false},
  {
    name: 'everybody has all bags, and there is no lounge',
    cabin: cabinForAll,
    hold: heaviestForAll,
    is: false,
  },
  {
    name: 'everybody has all bags, and one can go to the lounge',
    cabin: cabinForAll,
    hold: heaviestForAll,
    lounge: sell('LOUG', 2, 'may', 'bought'),
    is: true,
  },
  {
    name: 'everybody has everything',
    cabin: cabinForAll,
    hold: heaviestForAll,
    lounge: sell('LOUG', 2, 'bought', 'bought'),
    is: false,
  },
  {
    name: 'the lounge is full, and so is the cabin',
    cabin: soldOut,
    hold: heaviestForAll,
    lounge: sell('LOUG', 0, 'may', 'may'),
    is: false,
  },
  {name: 'nothing is sold at all', cabin: {products: [], passengers: []}, hold: {}, is: false},
])('when $name, add-ons are offered: $is', ({is, ...sales}) => {
  expect(computeLuggageAvailable(sales)).toBe(is);
});

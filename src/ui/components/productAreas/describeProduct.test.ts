/*
 * Checks describeProduct with one table of passengers, each row giving the input and the expected
 * text, notes and earlier-product flag. The cases lie around the limit of 32 kilos, with and
 * without a baby, and then cover products that have no weight.
 */
import {describeProduct} from './describeProduct';

/**
 * The product makes the kilos of a baby count, even for a passenger without a bag.
 */
const holdLuggage = {
  product: '5B',
  productSelectedText: 'kg',
  holdLuggageInfantInfo: 'A baby brings 10 kg.',
  holdLuggageMaximumWeightInfoText: 'No bag above 32 kg.',
};
const cabinLuggage = {productSelectedText: 'Overhead bag included'};
const infant = {firstName: 'Noor'};
/**
 * The value may be a string, as in the case of '33', which has to be parsed before it is compared.
 */
const bag = (value: number | string) => ({code: `5B${value}`, isBought: true, value});

// A bag of 32 is still allowed, while 23 + 10 = 33 is not. An empty text for the baby hides its
// kilos from the text, yet they still count towards the limit.
test.each([
  {name: 'a bag at the limit', row: {...holdLuggage, passengerBoughtProduct: bag(32)}, text: '32 kg'},
  {
    name: 'a bag above the limit',
    row: {...holdLuggage, passengerBoughtProduct: bag('33')},
    text: '33 kg',
    notes: ['No bag above 32 kg.'],
  },
  {
    name: 'a bag that the kilos of a baby take above the limit',
    row: {...holdLuggage, infant, passengerBoughtProduct: bag(23)},
    text: '23 kg + 10 kg',
    notes: ['A baby brings 10 kg.', 'No bag above 32 kg.'],
  },
  {
    name: 'the same without words for the baby',
    row: {...holdLuggage, holdLuggageInfantInfo: '', infant, passengerBoughtProduct: bag(23)},
    text: '23 kg',
    notes: ['No bag above 32 kg.'],
  },
  {
    name: 'a baby, and no bag',
    row: {...holdLuggage, infant},
    text: undefined,
    notes: ['A baby brings 10 kg.'],
  },
  {
    name: 'a seat, beside a baby',
    row: {infant, passengerBoughtProduct: {code: 'Seat', isBought: true, value: '12A'}},
    text: '12A',
  },
  {
    name: 'a cabin bag that can be bought',
    row: {...cabinLuggage, passengerBoughtProduct: {code: 'CLUG', isBought: false}},
    text: undefined,
  },
  {
    name: 'a cabin bag of an earlier product',
    row: {...cabinLuggage, passengerBoughtProduct: {code: 'CLUG', isBought: true, previousCode: 'FHLP'}},
    text: 'Overhead bag included',
    isOfEarlierProduct: true,
  },
])('$name', ({row, text, notes = [], isOfEarlierProduct = false}) => {
  // Cases that leave out notes or the flag expect an empty list and false.
  expect(describeProduct(row)).toEqual({boughtText: text, notes, isOfEarlierProduct});
});

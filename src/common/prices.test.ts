/*
 * Pins the price texts, among them that an absent amount reads as zero while null gives no text.
 */
import {getNumberWithTwoDecimals, getPriceText} from './prices';

test.each([
  [{amount: 12.5, currency: 'EUR'}, '€12.5'],
  [{amount: 12, currency: 'EUR'}, '€12'],
  [{amount: 12.345, currency: 'EUR'}, '€12.35'],
  [{currency: 'EUR'}, '€0'],
  [{amount: null, currency: 'EUR'}, ''],
  [{amount: 12}, ''],
  [{amount: 12, currency: 'GBP'}, 'GBP12'],
  [undefined, ''],
])('%j costs %s', (price, text) => {
  expect(getPriceText(price)).toBe(text);
});

test('halves round up, below zero too', () => {
  // Math.round takes -12.5 to -12, towards positive infinity.
  expect(getNumberWithTwoDecimals(-0.125)).toBe(-0.12);
});

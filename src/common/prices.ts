/*
 * Rounds an amount to cents and joins it to its currency sign, before or after the number.
 */
import {EMPTY_STRING} from './general';

export const CURRENCIES = {EUR: 'EUR'} as const;
export const CURRENCY_SYMBOLS: Readonly<Record<string, string>> = {EUR: '€'};

export const getNumberWithTwoDecimals = (value: number) => Math.round(value * 100) / 100;

export type Price = {amount?: number | null; currency?: string};

/** €12.5, not €12.50. A currency without a symbol shows its code. */
export const getPriceText = (price?: Price, isSymbolAfter = false) => {
  if (!price?.currency || price.amount === null) return EMPTY_STRING;
  // An absent amount becomes NaN and then 0; null, which means no price, has already left with an
  // empty text.
  const amount = getNumberWithTwoDecimals(Number(price.amount) || 0);
  const symbol = CURRENCY_SYMBOLS[price.currency] ?? price.currency;
  return isSymbolAfter ? `${amount}${symbol}` : `${symbol}${amount}`;
};

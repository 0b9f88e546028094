/*
 * Explains which test card number leads to which result: the last four digits choose how the
 * payment goes, the first ones the kind of card. Both lists are only text for the reader and
 * change nothing.
 */
import {make, note, table} from '../kit.js';

/* The end of a number decides what happens: see sandbox/payment/cards.ts. */
const ENDINGS = {
  '0001': 'Paid at once',
  '0002': 'Paid after four seconds',
  '0003': 'Declined',
  '0004': 'The bank asks whether it is you',
  '0005': 'The bank looks, and asks nothing',
  '0006': 'The bank asks, and then refuses your answer',
  '0007': 'No payment can be begun',
  '0008': 'Declined, and nobody can tell',
  '0009': 'Paid, without a word about the booking',
  '0010': 'Paid after four seconds, without an address to ask at',
  '0011': 'You may not pay for this booking, and are signed out',
  '0012': 'Paid, and nobody can tell',
};
/**
 * Keys that are whole numbers are listed from low to high, however they are written here: 4, 5, 8,
 * 9, 37, 60, 67. The endings keep their written order, because a key with a leading zero is plain
 * text.
 */
const BEGINNINGS = {
  4: 'Visa',
  5: 'Two brands to choose from',
  37: 'Amex, with a code of four digits',
  60: 'A code that may stay empty',
  67: 'No code at all',
  8: 'Nobody knows the brand',
  9: 'The question for the brand fails',
};

const code = text => make('b', {}, text);

export const cards = {
  title: 'Cards to pay with',
  show: () => [
    note(
      'Any name, a date to come and any code will do. Try ',
      code('4000 0000 0000 0001'),
      ', and end it differently:',
    ),
    table(Object.entries(ENDINGS).map(([digits, text]) => [code(`…\u00a0${digits}`), text])),
    note('How a number begins decides what kind of card it is:'),
    table(Object.entries(BEGINNINGS).map(([digits, text]) => [code(`${digits}\u00a0…`), text])),
  ],
};

/** Made-up cards: how a number begins decides what kind of card it is, and how it ends what happens with it. */

import {toCents} from '../shopping/sessions';

type Brand = {name: string; cardPaymentMethodCode: string; cvcRequired?: boolean; cvcLength?: number};

const VISA: Brand = {name: 'visa', cardPaymentMethodCode: 'VI', cvcRequired: true, cvcLength: 3};
const MASTERCARD: Brand = {name: 'mc', cardPaymentMethodCode: 'MC', cvcRequired: true, cvcLength: 3};
const AMEX: Brand = {name: 'amex', cardPaymentMethodCode: 'AX', cvcRequired: true, cvcLength: 4};
const BANCONTACT: Brand = {name: 'bcmc', cardPaymentMethodCode: 'BM', cvcLength: 0};
const CARTE_BANCAIRE: Brand = {name: 'cartebancaire', cardPaymentMethodCode: 'CB'};
const UATP: Brand = {name: 'uatp', cardPaymentMethodCode: 'TP', cvcRequired: false};

/** The first that fits counts. Of a card without brands nobody knows what it is. */
const BEGINNINGS: readonly [digits: string, brands: Brand[]][] = [
  ['37', [AMEX]],
  ['60', [UATP]],
  ['67', [BANCONTACT]],
  ['4', [VISA]],
  ['5', [MASTERCARD, CARTE_BANCAIRE]],
];

export const getBrands = (cardNumber: string) =>
  BEGINNINGS.find(([digits]) => cardNumber.startsWith(digits))?.[1] ?? [];

export const FEE_PERCENTAGE = 1.5;

/** Of a card that begins with a 9 nobody knows what it costs, so it costs nothing. */
export const getFee = (cardNumber: string, amount: number) =>
  cardNumber.startsWith('9') ? undefined : toCents((amount * FEE_PERCENTAGE) / 100);

export type CardStory = {
  /** What the bank says, and after how many milliseconds. */
  decision?: 'Approved' | 'Declined';
  after?: number;
  /** The bank asks first: whose card it is, or only what browser this is. */
  page?: 'challenge' | 'frictionless';
  isAuthorizationRefused?: boolean;
  /** The status with which the payment itself is refused. */
  refusal?: number;
  isStatusBroken?: boolean;
  hasNoReference?: boolean;
  hasNoLink?: boolean;
};

const STORIES: Readonly<Record<string, CardStory>> = {
  '0002': {decision: 'Approved', after: 4000},
  '0003': {decision: 'Declined'},
  '0004': {page: 'challenge'},
  '0005': {page: 'frictionless'},
  '0006': {page: 'challenge', isAuthorizationRefused: true},
  '0007': {refusal: 500},
  '0008': {decision: 'Declined', isStatusBroken: true},
  '0009': {decision: 'Approved', hasNoReference: true},
  '0010': {decision: 'Approved', after: 4000, hasNoLink: true},
  '0011': {refusal: 403},
  '0012': {decision: 'Approved', isStatusBroken: true},
};

export const getCardStory = (ending = ''): CardStory => STORIES[ending] ?? {decision: 'Approved'};

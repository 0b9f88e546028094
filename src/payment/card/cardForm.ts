import type {Control} from 'react-hook-form';
import type {PaymentBrand} from '../wire/answers';

export enum CreditCardInfoFieldsEnum {
  CARD_NUMBER = 'cardNumber',
  CARD_BRAND = 'cardBrand',
  CARD_HOLDER_NAME = 'cardHolderName',
  SECURITY_CODE = 'securityCode',
  EXPIRY_MONTH = 'expiryMonth',
  EXPIRY_YEAR = 'expiryYear',
  /** Agreed to on the page before. */
  GENERAL_CONDITIONS = 'generalConditions',
}

type Field = Exclude<`${CreditCardInfoFieldsEnum}`, 'generalConditions'>;

/** Without the security code of a card that has none. */
export type CardFormValues = Record<Exclude<Field, 'securityCode'>, string> & {securityCode?: string};
export type CardControl = Control<CardFormValues>;

/** Of a field that is typed into. */
export type CardInputProps<Name extends Field> = {
  control: CardControl;
  name: Name;
  label: string;
  placeHolder: string;
  requiredString: string;
  minLengthString: string;
  maxLengthString: string;
};

export const EMPTY_CARD: CardFormValues = {
  cardNumber: '',
  cardBrand: '',
  cardHolderName: '',
  securityCode: '',
  expiryMonth: '',
  expiryYear: '',
};

/** So many digits tell what kind of card it is. */
export const DEFAULT_CARD_CHECK_LENGTH = 10;

/** In the order of the page. */
export const FIELDS: readonly Field[] = [
  'cardNumber',
  'cardBrand',
  'cardHolderName',
  'expiryMonth',
  'expiryYear',
  'securityCode',
];

type CvcRules = {isRequired: boolean; minLength: number; maxLength: number; accepted: number};

/** What a brand says about its security code; absent for a card that has none. */
export const getCvcRules = ({cvcRequired, cvcLength}: PaymentBrand = {}): CvcRules | undefined => {
  if (cvcLength === 0) return undefined;
  if (cvcRequired)
    return {isRequired: true, minLength: cvcLength ?? 3, maxLength: cvcLength ?? 4, accepted: cvcLength ?? 4};
  return {isRequired: cvcRequired !== false, minLength: 3, maxLength: 4, accepted: 3};
};

/** "4000 0000 0000 0001" */
export const groupDigits = (digits: string) => digits.replace(/(.{4})(?=.)/g, '$1 ');

import {generateYearsDropdownOptions} from '../../common/dates';
import type {CreditCardInfoFieldsEnum} from './cardForm';
import {type ExpirationProps, FormExpirationInput} from './FormExpirationInput';

const YEARS = 15;

type Props = ExpirationProps & {name: `${CreditCardInfoFieldsEnum.EXPIRY_YEAR}`};

export const FormExpirationYearInput = (props: Props) => (
  <FormExpirationInput {...props} options={generateYearsDropdownOptions(YEARS)} />
);

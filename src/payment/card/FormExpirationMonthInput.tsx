import {generateMonthsDropdownOptionsAccordingToYear} from '../../common/dates';
import type {CreditCardInfoFieldsEnum} from './cardForm';
import {type ExpirationProps, FormExpirationInput} from './FormExpirationInput';

type Props = ExpirationProps & {name: `${CreditCardInfoFieldsEnum.EXPIRY_MONTH}`; year: string};

/** Of this year the months that are over cannot be chosen. */
export const FormExpirationMonthInput = ({year, ...others}: Props) => (
  <FormExpirationInput {...others} options={generateMonthsDropdownOptionsAccordingToYear(year)} />
);

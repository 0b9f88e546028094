import {useController} from 'react-hook-form';
import {DropdownField} from '../../ui/components/DropdownField';
import type {DropdownOption} from '../../ui/controls/fields/DropdownFieldItem';
import type {CardControl, CreditCardInfoFieldsEnum} from './cardForm';

type Props = {
  control: CardControl;
  name: `${CreditCardInfoFieldsEnum.CARD_BRAND}`;
  /** The first is chosen until the traveller chooses. */
  paymentOptionsDropdownData: readonly DropdownOption[];
  bottomSheetTitle: string;
};

/** For a card that two companies accept. */
export const FormCardBrandInput = ({
  control,
  name,
  paymentOptionsDropdownData: options,
  bottomSheetTitle,
}: Props) => {
  const {field} = useController({control, name});
  return (
    <DropdownField
      label={bottomSheetTitle}
      isInputAreaLabelHidden
      bottomSheetTitle={bottomSheetTitle}
      options={options}
      selectedOption={options.find(({value}) => value === field.value) ?? options[0]}
      onOptionSelected={({value}) => field.onChange(value)}
      isLogoDataType
      isStickyHeader
    />
  );
};

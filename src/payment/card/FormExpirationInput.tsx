import {useController} from 'react-hook-form';
import {IconsCatalog} from '../../common/IconsCatalog';
import {DropdownField} from '../../ui/components/DropdownField';
import type {DropdownOption} from '../../ui/controls/fields/DropdownFieldItem';
import type {CardControl} from './cardForm';

export type ExpirationProps = {
  control: CardControl;
  label: string;
  placeHolder: string;
  requiredString: string;
};

type Props = ExpirationProps & {name: 'expiryMonth' | 'expiryYear'; options: readonly DropdownOption[]};

/** A part of the date until which a card is valid. */
export const FormExpirationInput = ({control, name, label, placeHolder, requiredString, options}: Props) => {
  const {field, fieldState} = useController({control, name, rules: {required: requiredString}});
  return (
    <DropdownField
      label={label}
      placeholder={placeHolder}
      options={options}
      selectedOption={options.find(({value}) => value === field.value)}
      onOptionSelected={({value}) => field.onChange(value)}
      error={fieldState.error?.message}
      bottomSheetIcon={{name: IconsCatalog.Calendar}}
      isStickyHeader
      isPrivate
    />
  );
};

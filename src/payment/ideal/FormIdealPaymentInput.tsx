import {type Control, useController} from 'react-hook-form';
import {DropdownField} from '../../ui/components/DropdownField';
import type {DropdownOption} from '../../ui/controls/fields/DropdownFieldItem';

export enum IdealPaymentInfoFieldsEnum {
  ISSUER = 'issuer',
  /** Agreed to on the page before. */
  GENERAL_CONDITIONS = 'generalConditions',
}

type Props = {
  control: Control<{issuer: string}>;
  name: `${IdealPaymentInfoFieldsEnum.ISSUER}`;
  label: string;
  placeholder: string;
  issuers: readonly DropdownOption[];
  requiredString: string;
};

/** The bank to pay with. */
export const FormIdealPaymentInput = ({control, name, issuers, requiredString, ...texts}: Props) => {
  const {field, fieldState} = useController({control, name, rules: {required: requiredString}});
  return (
    <DropdownField
      {...texts}
      options={issuers}
      selectedOption={issuers.find(({value}) => value === field.value)}
      onOptionSelected={({value}) => field.onChange(value)}
      error={fieldState.error?.message}
    />
  );
};

import {useController} from 'react-hook-form';
import {IconsCatalog} from '../../common/IconsCatalog';
import {TextInput} from '../../ui/controls/fields/TextInput';
import type {PaymentBrand} from '../wire/answers';
import {type CardInputProps, getCvcRules} from './cardForm';

type Props = CardInputProps<'securityCode'> & {
  brand?: PaymentBrand;
  accessibilityHint: string;
};

/** The code on the back of a card. Its value goes with the field. */
export const FormCardCvvInput = ({
  control,
  name,
  label,
  placeHolder,
  requiredString,
  minLengthString,
  maxLengthString,
  brand,
  accessibilityHint,
}: Props) => {
  const rules = getCvcRules(brand);
  const {field, fieldState} = useController({
    control,
    name,
    shouldUnregister: true,
    rules: {
      required: rules?.isRequired ? requiredString : false,
      minLength: {value: rules?.minLength ?? 0, message: minLengthString},
      maxLength: {value: rules?.maxLength ?? 0, message: maxLengthString},
    },
  });
  return (
    <TextInput
      ref={field.ref}
      testID="form-card-cvv-input"
      label={label}
      placeholder={placeHolder}
      value={field.value ?? ''}
      onValueChange={field.onChange}
      keyboardType="number-pad"
      autoComplete="cc-csc"
      maxLength={rules?.accepted}
      accessibilityHint={fieldState.error?.message ?? accessibilityHint}
      trailingIcon={{name: IconsCatalog.Cvc, width: 34, height: 24}}
      isErrorOccurred={fieldState.invalid}
      errorText={fieldState.error?.message}
    />
  );
};

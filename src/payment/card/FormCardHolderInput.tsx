import {useController} from 'react-hook-form';
import {removeAccents} from '../../common/general';
import {TextInput} from '../../ui/controls/fields/TextInput';
import type {CardInputProps} from './cardForm';

const toPrinted = (text: string) => removeAccents(text).replace(/[^a-zA-Z\s]/g, '');

/** Takes what banks print on cards: letters without accents, and blanks. */
export const FormCardHolderInput = ({
  control,
  name,
  label,
  placeHolder,
  requiredString,
  minLengthString,
  maxLengthString,
}: CardInputProps<'cardHolderName'>) => {
  const {field, fieldState} = useController({
    control,
    name,
    rules: {
      required: requiredString,
      pattern: {value: /^[a-zA-Z\s]+$/, message: requiredString},
      minLength: {value: 1, message: minLengthString},
      maxLength: {value: 255, message: maxLengthString},
    },
  });
  return (
    <TextInput
      ref={field.ref}
      label={label}
      placeholder={placeHolder}
      value={field.value}
      onValueChange={text => field.onChange(toPrinted(text))}
      autoComplete="cc-name"
      autoCapitalize="words"
      autoCorrect={false}
      isErrorOccurred={fieldState.invalid}
      errorText={fieldState.error?.message}
    />
  );
};

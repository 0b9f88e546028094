import {useState} from 'react';
import {useController} from 'react-hook-form';
import {StyleSheet, View} from 'react-native';
import {cleanText} from '../../common/general';
import type {LogoName} from '../../common/LogoCatalog';
import {TextInput} from '../../ui/controls/fields/TextInput';
import {type CardInputProps, groupDigits} from './cardForm';

export const testIDs = {input: 'card-number-input-area', container: 'card-number-input-area-container'};

const MOST_DIGITS = 16;

type Props = CardInputProps<'cardNumber'> & {
  feeText?: string;
  /** Of the brand, when there is no choice. */
  logo?: LogoName;
  /** Another field stands beside it. */
  isNarrow: boolean;
  onFocus: () => void;
};

export const FormCardNumberInput = ({
  control,
  name,
  label,
  placeHolder,
  requiredString,
  minLengthString,
  maxLengthString,
  feeText,
  logo,
  isNarrow,
  onFocus,
}: Props) => {
  const {field, fieldState} = useController({
    control,
    name,
    rules: {
      required: requiredString,
      minLength: {value: 13, message: minLengthString},
      maxLength: {value: MOST_DIGITS, message: maxLengthString},
    },
  });
  /** While the middle is corrected the text stays as typed: a phone moves the caret of one that is written anew. */
  const [corrected, setCorrected] = useState('');
  const shown = cleanText(corrected) === field.value ? corrected : groupDigits(field.value);
  return (
    <View testID={testIDs.container}>
      <TextInput
        ref={field.ref}
        testID={testIDs.input}
        label={label}
        placeholder={placeHolder}
        value={shown}
        onValueChange={text => {
          // Counted without what is copied along: a limit of the field itself would cut off digits for a blank.
          const digits = cleanText(text);
          // One too many is not taken; a longer number that was copied is shown, and refused.
          if (digits.length > MOST_DIGITS && digits.length === field.value.length + 1) return;
          const isMiddle = !text.startsWith(shown) && text.endsWith(shown.slice(-1));
          setCorrected(isMiddle ? text.replace(/[^0-9 ]/g, '') : '');
          field.onChange(digits);
        }}
        onFocusChange={isFocused => (isFocused ? onFocus() : setCorrected(''))}
        keyboardType="number-pad"
        autoComplete="cc-number"
        hintText={feeText}
        isErrorOccurred={fieldState.invalid}
        errorText={fieldState.error?.message}
        // On a small phone the last digits would not fit.
        customContainerStyle={isNarrow && styles.narrow}
        trailingLogo={logo && {name: logo, width: 34, height: 24}}
      />
    </View>
  );
};

const styles = StyleSheet.create({narrow: {paddingHorizontal: 6}});

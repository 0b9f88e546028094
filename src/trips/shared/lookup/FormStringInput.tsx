/*
 * Draws a text field bound to the form, which requires a value and limits nothing but its length.
 */
import type {ComponentProps} from 'react';
import {type Control, useController} from 'react-hook-form';
import type {StoredTrip} from '../../../core/store/featureActions';
import {TextInput} from '../../../ui/controls/fields/TextInput';

/**
 * A longer text is ignored as a whole, not cut: pasting 300 characters leaves the former value,
 * while 255 are still taken.
 */
const LONGEST = 255;

type Props = {
  /**
   * The caller uses it to focus the field when the one before is done.
   */
  ref: ComponentProps<typeof TextInput>['ref'];
  control: Control<StoredTrip>;
  name: 'lastName';
  label: string;
  placeholder: string;
  invalidMessage: string;
  testID: string;
};

/** For a last name, which may hold anything. */
export const FormStringInput = ({ref, control, name, label, placeholder, invalidMessage, testID}: Props) => {
  const {field, fieldState} = useController({control, name, rules: {required: true}});
  return (
    <TextInput
      ref={ref}
      testID={testID}
      label={label}
      placeholder={placeholder}
      value={field.value}
      onValueChange={text => {
        if (text.length <= LONGEST) field.onChange(text);
      }}
      isErrorOccurred={fieldState.invalid}
      errorText={invalidMessage}
      autoComplete="family-name"
      autoCorrect={false}
    />
  );
};

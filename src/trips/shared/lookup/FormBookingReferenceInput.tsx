/*
 * Draws the field for a booking reference and binds it to the form. Each change passes through
 * `readReference` before it is stored, so the form holds the cleaned reference and not the text as
 * typed. Besides the form's own rules there is a warning, which marks the field but does not make
 * it invalid and so does not stop a submit.
 */
import {useState} from 'react';
import {type Control, useController} from 'react-hook-form';
import {alphanumericPattern} from '../../../common/general';
import {IconsCatalog} from '../../../common/IconsCatalog';
import type {PNRLoginDTO} from '../../../content/elements/generalItems';
import type {StoredTrip} from '../../../core/store/featureActions';
import {getOperatingSystem} from '../../../platform/operatingSystem';
import {TextInput} from '../../../ui/controls/fields/TextInput';
import {readReference} from './readReference';

/**
 * RT7 is refused as too short, RT7M is long enough.
 */
const SHORTEST = 4;
/** Flight numbers begin so, and are often taken for the reference. */
const CARRIERS = ['KB', 'KF'];

type Props = {
  inputFieldDto: PNRLoginDTO['inputField']['bookingReference'];
  control: Control<StoredTrip>;
  name: 'bookingReference';
  /** With it the field has an icon that explains it. */
  handleTrailingIconPress?: () => void;
  /**
   * The return key leaves the focus where it is, because of `submitBehavior`, so the caller has to
   * move it.
   */
  onSubmitEditing: () => void;
  testID: string;
};

export const FormBookingReferenceInput = ({
  inputFieldDto: {label, placeholder, invalid, warning, tooltip},
  control,
  name,
  handleTrailingIconPress,
  onSubmitEditing,
  testID,
}: Props) => {
  // Holds back the message while someone is typing; the field is marked as wrong all the same.
  const [isFocused, setIsFocused] = useState(false);
  const {field, fieldState} = useController({
    control,
    name,
    rules: {required: true, minLength: SHORTEST, pattern: alphanumericPattern},
  });
  // KB1234 is warned about. The comparison needs capitals, which `readReference` provides.
  const isWarned = CARRIERS.some(carrier => field.value.startsWith(carrier));
  // A broken rule outweighs the warning: once KB1 has been found too short, the text for an
  // invalid reference shows.
  const complaint = isWarned && !fieldState.invalid ? warning : invalid;
  return (
    <TextInput
      testID={testID}
      label={label}
      placeholder={placeholder}
      value={field.value}
      onValueChange={text => field.onChange(readReference(text))}
      onFocusChange={setIsFocused}
      isErrorOccurred={fieldState.invalid || isWarned}
      errorText={isFocused ? undefined : complaint}
      // Suggestions would only stand in the way.
      keyboardType={getOperatingSystem() === 'android' ? 'visible-password' : 'default'}
      autoCapitalize="characters"
      autoComplete="off"
      autoCorrect={false}
      returnKeyType="next"
      submitBehavior="submit"
      onSubmitEditing={onSubmitEditing}
      {...(handleTrailingIconPress && {
        trailingIcon: {name: IconsCatalog.InfoCircular, accessibilityLabel: tooltip},
        handleTrailingIconPress,
      })}
    />
  );
};

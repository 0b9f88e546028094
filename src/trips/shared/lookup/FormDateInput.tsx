/*
 * Shows the chosen day in something that looks like a text field but cannot be typed in. A
 * Pressable around it takes the touches and asks the caller to open the calendar. The value is
 * read from the form here and never written: a new day has to reach the form through the caller.
 */
import {type Control, useController} from 'react-hook-form';
import {Keyboard, StyleSheet, View} from 'react-native';
import {useAnalyticsEvents} from '../../../analytics/useAnalyticsEvents';
import {convertISODateToSpecificFormatWithoutOffset} from '../../../common/dates';
import {COMMA_SEPARATOR_WITH_SPACE} from '../../../common/general';
import {IconsCatalog} from '../../../common/IconsCatalog';
import type {StoredTrip} from '../../../core/store/featureActions';
import {Pressable} from '../../../ui/controls/buttons/Pressable';
import {HintLine} from '../../../ui/controls/fields/HintLine';
import {TextInput} from '../../../ui/controls/fields/TextInput';

type Props = {
  control: Control<StoredTrip>;
  name: 'flightDate';
  languageCode?: string;
  onOpenCalendar: () => void;
  label: string;
  placeholder: string;
  invalidMessage: string;
  testID: string;
};

/** Looks like a field and opens the calendar. */
export const FormDateInput = ({
  control,
  name,
  languageCode,
  onOpenCalendar,
  label,
  placeholder,
  invalidMessage,
  testID,
}: Props) => {
  // The sole rule is that there is a day; its range is not checked here.
  const {field, fieldState} = useController({control, name, rules: {required: true}});
  const {selectDropdownEvent} = useAnalyticsEvents();
  // When this is empty, a screen reader hears the placeholder after the label instead.
  const day = convertISODateToSpecificFormatWithoutOffset(field.value, languageCode);
  const press = () => {
    // The keyboard may still be open from another field and would otherwise be in the way of the
    // calendar.
    Keyboard.dismiss();
    onOpenCalendar();
    selectDropdownEvent(label);
  };
  // The text field is only marked as wrong. The message stands in a line of its own below, and is
  // given to screen readers as the hint of the Pressable.
  return (
    <View style={styles.column}>
      <Pressable
        testID={testID}
        accessibilityLabel={[label, day || placeholder].join(COMMA_SEPARATOR_WITH_SPACE)}
        accessibilityHint={fieldState.invalid ? invalidMessage : undefined}
        onPress={press}
      >
        <View testID={`${testID}-container`} style={styles.untouched}>
          <TextInput
            testID={`${testID}-text-area`}
            isPicture
            label={label}
            placeholder={placeholder}
            value={day}
            isErrorOccurred={fieldState.invalid}
            trailingIcon={{name: IconsCatalog.Calendar}}
          />
        </View>
      </Pressable>
      {fieldState.invalid && <HintLine text={invalidMessage} isError />}
    </View>
  );
};

/**
 * Without `pointerEvents: 'none'` the inner field could take the touch, and the Pressable would
 * not open the calendar.
 */
const styles = StyleSheet.create({column: {gap: 8}, untouched: {pointerEvents: 'none'}});

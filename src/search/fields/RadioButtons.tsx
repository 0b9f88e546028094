/*
 * Shows a list of options as radio buttons, or as checkboxes with `allowMultiple`, and keeps the
 * choice itself as one boolean for each option. The owner sets the start through
 * `defaultSelectedIndex` and hears of changes through `onChange`. A press that would leave nothing
 * chosen is ignored.
 */
import {useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {useAnalyticsEvents} from '../../analytics/useAnalyticsEvents';
import {makeBookingEntryLayout} from '../../ui/components/layout/bookingEntryLayout';
import {Pressable} from '../../ui/controls/buttons/Pressable';
import {RadioButton} from '../../ui/controls/fields/RadioButton';
import {AccessibilityRoles} from '../../ui/controls/speech/AccessibilityRoles';
import {Text} from '../../ui/controls/texts/Text';
import type {Theme} from '../../ui/theme/createTheme';
import {SpacingPresetsEnum} from '../../ui/theme/spacing';
import {useStyles} from '../../ui/theme/ThemeProviderV2';
import {TypographyPresetsEnum} from '../../ui/theme/typography';

type Props = {
  options: readonly string[];
  /** Starts the choice anew whenever it changes. */
  defaultSelectedIndex?: number;
  /** Several may be chosen, and one always is. */
  allowMultiple?: boolean;
  onChange: (index: number) => void;
  isSelectable?: boolean;
  isHorizontal?: boolean;
};

/**
 * Tells two options apart: index 0 is the round trip, any other index gets the one-way id.
 */
const getItemId = (index: number) => `radio-buttons-${index === 0 ? 'round-trip' : 'one-way'}`;

export const RadioButtons = ({
  options,
  defaultSelectedIndex,
  allowMultiple = false,
  onChange,
  isSelectable = true,
  isHorizontal = false,
}: Props) => {
  const layout = useStyles(makeBookingEntryLayout);
  const styles = useStyles(makeStyles);
  const {selectCheckboxEvent} = useAnalyticsEvents();
  const start = () => options.map((_, index) => index === defaultSelectedIndex);
  const [selected, setSelected] = useState(start);
  // Stands for what the choice was started from. When the default or the number of options
  // changes, the state is set during render, so React renders again before the old choice is
  // shown. New wording for the same number of options keeps the choice.
  const source = `${defaultSelectedIndex} of ${options.length}`;
  const [lastSource, setLastSource] = useState(source);
  if (source !== lastSource) {
    setLastSource(source);
    setSelected(start);
  }

  // The event is sent even for a press that is then ignored. From [true, false], pressing 0
  // changes nothing, as it is the only choice; pressing 1 gives [false, true], or [true, true]
  // with `allowMultiple`.
  const press = (pressed: number) => {
    selectCheckboxEvent(isSelectable);
    const isOnlyChoice = selected.every((isSelected, index) => isSelected === (index === pressed));
    if (!isSelectable || isOnlyChoice) return;
    setSelected(
      selected.map((isSelected, index) => (index === pressed ? !isSelected : allowMultiple && isSelected)),
    );
    // Carries the index alone, so with `allowMultiple` it does not tell whether the option was
    // switched on or off.
    onChange(pressed);
  };

  return (
    <View
      testID="radio-buttons-container"
      role={allowMultiple ? 'group' : 'radiogroup'}
      style={isHorizontal && layout.tripTypes}
    >
      {options.map((option, index) => (
        <Pressable
          // biome-ignore lint/suspicious/noArrayIndexKey: an option is its place.
          key={index}
          testID={`radio-buttons-touchable-${getItemId(index)}`}
          accessibilityRole={allowMultiple ? AccessibilityRoles.CHECKBOX : AccessibilityRoles.RADIO}
          accessibilityLabel={option}
          accessibilityState={{checked: selected[index]}}
          onPress={() => press(index)}
          style={[layout.radioButton, styles.touched]}
        >
          <RadioButton testID={getItemId(index)} isSelected={selected[index] ?? false} />
          <Text
            text={option}
            accessible={false}
            presetV2={TypographyPresetsEnum.BodySBold}
            extraStyle={styles.text}
          />
        </Pressable>
      ))}
    </View>
  );
};

/**
 * The negative margin takes back what the padding adds above and below: the area to touch grows
 * while the rows keep their distance.
 */
const makeStyles = ({spacing}: Theme) => {
  const margin = spacing[SpacingPresetsEnum.SP3];
  // As high as a finger needs it, in the room of the circle.
  return StyleSheet.create({
    touched: {paddingVertical: margin, marginVertical: -margin},
    text: {flexShrink: 1},
  });
};

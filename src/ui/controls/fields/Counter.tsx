/*
 * Draws a titled row with a count between a minus and a plus button, and holds no state of its
 * own. A press runs the caller's callback, and the number changes once the caller renders the row
 * again with a new `count`. Both buttons are one `Step` component that differs in icon, label,
 * callback and disabled state. Limits are also the caller's: nothing here compares `count` with a
 * lowest or highest value.
 */
import {StyleSheet, View} from 'react-native';
import {reportPress} from '../../../analytics/reportPress';
import {IconsCatalog} from '../../../common/IconsCatalog';
import type {Theme} from '../../theme/createTheme';
import {RadiusPresetsEnum} from '../../theme/radius';
import {SpacingPresetsEnum} from '../../theme/spacing';
import {useStyles, useThemeV2} from '../../theme/ThemeProviderV2';
import {TypographyPresetsEnum} from '../../theme/typography';
import {reach} from '../buttons/reach';
import {Touchable} from '../buttons/Touchable';
import {Icon} from '../pictures/Icon';
import {useInSpokenLanguage} from '../speech/useInSpokenLanguage';
import {Text} from '../texts/Text';

/**
 * Each language needs both words, because the buttons' spoken labels are built from them. With the
 * title "Bags" in Dutch the minus button is called "Bags: minder", which tells it apart from the
 * buttons of another counter on the same screen.
 */
const LABELS = {
  en: {fewer: 'fewer', more: 'more'},
  nl: {fewer: 'minder', more: 'meer'},
  fr: {fewer: 'moins', more: 'plus'},
};

type StepProps = {
  icon: typeof IconsCatalog.Minus | typeof IconsCatalog.Plus;
  label: string;
  /**
   * Not drawn by the button. It is the button's accessibility value, so that a screen reader on
   * either button can tell the current number.
   */
  count: number;
  isDisabled: boolean;
  onPress: () => void;
  id: string;
};

const Step = ({icon, label, count, isDisabled, onPress, id}: StepProps) => {
  const styles = useStyles(makeStyles);
  const {button} = useThemeV2().theme.componentColors;
  // One key picks both the border and the icon colour below, so the two can't disagree. The
  // button's surface keeps its default colour in both states.
  const look = isDisabled ? 'disabled' : 'default';
  // The caller's change comes before the report, so an `onPress` that throws leaves nothing
  // reported. The report gets the icon, not the title or the count.
  const press = () => {
    onPress();
    reportPress(icon);
  };
  return (
    <Touchable
      testID={id}
      accessibilityLabel={label}
      accessibilityValue={{text: String(count)}}
      accessibilityState={{disabled: isDisabled}}
      disabled={isDisabled}
      activeOpacity={1}
      onPress={press}
      style={reach(6)}
    >
      <View style={[styles.step, {borderColor: button.border.secondary[look]}]}>
        <Icon name={icon} width={16} height={16} color={button.icon.secondary[look]} />
      </View>
    </Touchable>
  );
};

type Props = {
  title: string;
  description: string;
  count: number;
  /**
   * The caller sets this once `count` is at its lowest. Left out, the minus button stays active at
   * 0 and goes on calling `onDecrement`.
   */
  decrementDisabled?: boolean;
  incrementDisabled?: boolean;
  onDecrement: () => void;
  onIncrement: () => void;
  counterDecrementTestId?: string;
  counterIncrementTestId?: string;
};

/** Shows a number that its caller keeps, with a button for one less and one more. */
export const Counter = ({
  title,
  description,
  count,
  decrementDisabled = false,
  incrementDisabled = false,
  onDecrement,
  onIncrement,
  counterDecrementTestId = 'counter-decrement-button',
  counterIncrementTestId = 'counter-increment-button',
}: Props) => {
  const styles = useStyles(makeStyles);
  const {tertiary} = useThemeV2().theme.semanticColors.text.neutral;
  const {fewer, more} = useInSpokenLanguage(LABELS);
  return (
    <View style={styles.row}>
      <View testID="counter-title" style={styles.title}>
        <Text text={title} presetV2={TypographyPresetsEnum.BodyMBold} />
        <Text text={description} presetV2={TypographyPresetsEnum.BodySRegular} color={tertiary} />
      </View>
      <View style={styles.row}>
        <Step
          icon={IconsCatalog.Minus}
          label={`${title}: ${fewer}`}
          count={count}
          isDisabled={decrementDisabled}
          onPress={onDecrement}
          id={counterDecrementTestId}
        />
        <View testID="counter-number" accessibilityLiveRegion="polite" style={styles.number}>
          <Text text={String(count)} presetV2={TypographyPresetsEnum.BodyMBold} />
        </View>
        <Step
          icon={IconsCatalog.Plus}
          label={`${title}: ${more}`}
          count={count}
          isDisabled={incrementDisabled}
          onPress={onIncrement}
          id={counterIncrementTestId}
        />
      </View>
    </View>
  );
};

/**
 * The number has a fixed width of 22, so the buttons stay where they are when the count goes from
 * 9 to 10. A step is 32 wide with a border of 1, which leaves 7 on each side of its icon of 16.
 */
const makeStyles = ({spacing, radius, componentColors: {button}}: Theme) =>
  StyleSheet.create({
    row: {flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between'},
    title: {flexShrink: 1, marginRight: spacing[SpacingPresetsEnum.SP3]},
    step: {
      width: 32,
      height: 32,
      alignItems: 'center',
      justifyContent: 'center',
      borderWidth: 1,
      borderRadius: radius[RadiusPresetsEnum.Full],
      backgroundColor: button.surface.secondary.default,
    },
    number: {width: 22, alignItems: 'center', marginHorizontal: spacing[SpacingPresetsEnum.SP3]},
  });

/*
 * Draws a box to tick with up to three lines of text and, if given, rich text with links. The
 * ticked state belongs to the screen: a press calls `onCheck`, reports the change, and the new
 * state comes back as `isChecked`. Box and lines form one control for the screen reader, while
 * rich text lies outside it in a `SilentPressable` that shares the same press.
 */
import {type ComponentProps, useMemo} from 'react';
import {type StyleProp, StyleSheet, type TextStyle, View} from 'react-native';
import {useAnalyticsEvents} from '../../../analytics/useAnalyticsEvents';
import {removeTagsFromHTML} from '../../../common/general';
import {IconsCatalog} from '../../../common/IconsCatalog';
import {useOpenWebPage} from '../../../core/navigation/useOpenWebPage';
import type {Theme} from '../../theme/createTheme';
import {makeStyles as makeLegacyStyles} from '../../theme/legacyTextStyles';
import {RadiusPresetsEnum} from '../../theme/radius';
import {SpacingPresetsEnum} from '../../theme/spacing';
import {useStyles, useThemeV2} from '../../theme/ThemeProviderV2';
import {TypographyPresetsEnum} from '../../theme/typography';
import {Pressable} from '../buttons/Pressable';
import {SilentPressable} from '../buttons/SilentPressable';
import {Icon} from '../pictures/Icon';
import {AccessibilityRoles} from '../speech/AccessibilityRoles';
import {speakInTurn} from '../speech/speakInTurn';
import {RichText} from '../texts/RichText';
import {Text} from '../texts/Text';

/**
 * `onPress` is left out because a press has to pass through `onCheck` and the report. Other props
 * go on to the pressable.
 */
type Props = Omit<ComponentProps<typeof Pressable>, 'onPress' | 'children' | 'style'> & {
  label?: string;
  labelInfo?: string;
  subLabel?: string;
  /** Rich text below the other lines. */
  html?: string;
  /** The screen keeps the state and changes it here. */
  onCheck: () => void;
  isChecked?: boolean;
  disabled?: boolean;
  /** Fills the box when it is ticked. */
  boxColor: string;
  labelStyle?: StyleProp<TextStyle>;
  labelPreset?: TypographyPresetsEnum;
  isError?: boolean;
};

export const CheckBox = ({
  label,
  labelInfo,
  subLabel,
  html,
  onCheck,
  isChecked = false,
  disabled = false,
  boxColor,
  labelStyle,
  labelPreset = TypographyPresetsEnum.BodyMBold,
  isError = false,
  accessibilityLabel,
  accessibilityState,
  ...others
}: Props) => {
  const styles = useStyles(makeStyles);
  const {surface, border, icon, text} = useThemeV2().theme.semanticColors;
  const {selectCheckboxEvent} = useAnalyticsEvents();
  const openWebPage = useOpenWebPage();
  const textColor = disabled ? text.neutral.tertiary : text.neutral.primary;
  // Keeps the same style object while the colour stays the same, so `RichText` does not get a new
  // one at each render.
  const htmlStyle = useMemo(
    () => makeLegacyStyles(text.neutral.secondary, false).baseTextStyle,
    [text.neutral.secondary],
  );
  // For an enabled box only; a disabled one has its own surface, ticked or not. A ticked box has
  // no border, so the error colour shows on an unticked one.
  const fill = isChecked ? boxColor : 'transparent';
  // The rich text is spoken with the box too, without its tags, although it is drawn outside.
  // Otherwise the screen reader would name the box without what it agrees to.
  const spoken = speakInTurn(label, labelInfo, subLabel, html && removeTagsFromHTML(html));
  const hasTexts = Boolean(label || labelInfo || subLabel);

  // `isChecked` is still the value from before the press, so its opposite is reported: ticking an
  // empty box sends `true`.
  const press = () => {
    onCheck();
    selectCheckboxEvent(!isChecked);
  };

  // The order of the props counts. A caller can replace the role, as `others` follows it, but not
  // `disabled` or the press, which come later. Entries in its `accessibilityState` win over
  // `checked` and `disabled`.
  const box = (
    <Pressable
      accessibilityRole={AccessibilityRoles.CHECKBOX}
      {...others}
      accessibilityLabel={accessibilityLabel ?? spoken}
      accessibilityState={{checked: isChecked, disabled, ...accessibilityState}}
      disabled={disabled}
      onPress={press}
      style={[styles.row, styles.touched]}
    >
      <View
        style={[
          styles.box,
          {
            backgroundColor: disabled ? surface.neutral.disabled : fill,
            borderColor: isError ? border.system.error.accent : border.neutral.primary,
            borderWidth: isChecked ? 0 : 1,
          },
        ]}
      >
        {isChecked && (
          <Icon
            name={IconsCatalog.Check}
            width={14}
            height={14}
            color={disabled ? icon.neutral.disabled : icon.neutral.white}
          />
        )}
      </View>
      {hasTexts && (
        <View style={styles.texts}>
          {label && (
            <Text
              text={label}
              accessible={false}
              presetV2={labelPreset}
              color={textColor}
              extraStyle={[labelStyle, styles.label]}
            />
          )}
          {labelInfo && (
            <Text
              text={labelInfo}
              accessible={false}
              presetV2={TypographyPresetsEnum.BodyMBold}
              color={textColor}
            />
          )}
          {subLabel && (
            <Text
              text={subLabel}
              accessible={false}
              presetV2={TypographyPresetsEnum.BodyXSRegular}
              color={text.neutral.secondary}
            />
          )}
        </View>
      )}
    </Pressable>
  );
  // Without rich text the pressable is the whole control. With it there are two layouts: below the
  // lines if there are some, or else to the right of the box in a row. A touch on the rich text
  // ticks the box as well, unless it is disabled.
  if (!html) return box;
  // Beside the box and not in it: a screen reader does not reach the links within a control.
  return (
    <View style={!hasTexts && styles.row}>
      {box}
      <SilentPressable
        onPress={disabled ? undefined : press}
        style={hasTexts ? styles.htmlBelow : styles.texts}
      >
        <RichText html={html} style={htmlStyle} onLinkPress={openWebPage} />
      </SilentPressable>
    </View>
  );
};

/**
 * Also part of the indent of `htmlBelow`: box and margin together are where the lines begin, so
 * the rich text starts at the same edge. With a margin of 12 that would be 32.
 */
const BOX_SIZE = 20;

/**
 * `touched` makes the 20 points of the box 40 to the finger, while the negative margin keeps the
 * row at 20 in the layout. `label` is applied after `labelStyle`, so its top margin wins over one
 * from the caller.
 */
const makeStyles = ({spacing, radius}: Theme) =>
  StyleSheet.create({
    row: {flexDirection: 'row', alignItems: 'flex-start'},
    // The box alone is smaller than a fingertip.
    touched: {paddingVertical: 10, marginVertical: -10},
    box: {
      width: BOX_SIZE,
      height: BOX_SIZE,
      alignItems: 'center',
      justifyContent: 'center',
      marginRight: spacing[SpacingPresetsEnum.SP3],
      borderRadius: radius[RadiusPresetsEnum.R1],
    },
    texts: {flexShrink: 1},
    label: {marginTop: -3},
    htmlBelow: {marginLeft: BOX_SIZE + spacing[SpacingPresetsEnum.SP3]},
  });

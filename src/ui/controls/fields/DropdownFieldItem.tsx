/*
 * Draws one option of a dropdown as a pressable row: an optional flag or logo, the label with an
 * optional second line, and a checkmark when it is chosen. The row doesn't decide whether it is
 * selected; it is told so, and passes a press on through `onOptionSelected`. To a screen reader
 * the row is a single menu item whose label joins both texts.
 */
import type {ComponentProps} from 'react';
import {StyleSheet, View} from 'react-native';
import {reportPress} from '../../../analytics/reportPress';
import type {DateOption} from '../../../common/dates';
import {COMMA_SEPARATOR_WITH_SPACE} from '../../../common/general';
import {IconsCatalog} from '../../../common/IconsCatalog';
import type {LogoName} from '../../../common/LogoCatalog';
import type {Theme} from '../../theme/createTheme';
import {SpacingPresetsEnum} from '../../theme/spacing';
import {useStyles, useThemeV2} from '../../theme/ThemeProviderV2';
import {TypographyPresetsEnum} from '../../theme/typography';
import {Pressable} from '../buttons/Pressable';
import {Flag} from '../pictures/Flag';
import {Icon} from '../pictures/Icon';
import {Logo} from '../pictures/Logo';
import {AccessibilityRoles} from '../speech/AccessibilityRoles';
import {Text} from '../texts/Text';

/** Options are the same when their values are. */
export type DropdownOption = DateOption & {subLabel?: string; logo?: LogoName};

type Props = {
  /**
   * Handed to `Flag` as it is. It belongs to the row and not to the option, unlike the logo, which
   * comes with `option`.
   */
  leadingFlag?: ComponentProps<typeof Flag>;
  option: DropdownOption;
  isOptionSelected: boolean;
  onOptionSelected: () => void;
  /**
   * A logo is drawn when this is true and the option has one, so an option with a `logo` shows
   * none by default.
   */
  isLogoDataType?: boolean;
  optionSelectComponentId?: string;
  /**
   * Replaces the label in the report, for labels that analytics shouldn't receive. Left out, the
   * label itself is reported.
   */
  reportedOption?: string;
};

/** A row to choose by. */
export const DropdownFieldItem = ({
  leadingFlag,
  option: {label, value, subLabel, logo, disabled = false},
  isOptionSelected,
  onOptionSelected,
  isLogoDataType = false,
  optionSelectComponentId,
  reportedOption = label,
}: Props) => {
  const styles = useStyles(makeStyles);
  const {text, icon} = useThemeV2().theme.semanticColors;
  // The choice goes first and the report second. In the dropdown's sheet the choice starts a timer
  // of 200 ms before hiding, so the report is made while the sheet is still there.
  const press = () => {
    onOptionSelected();
    reportPress(reportedOption, optionSelectComponentId);
  };
  // The texts inside are not accessible by themselves, since the row's label already holds them.
  // `filter(Boolean)` drops a missing `subLabel`, so "Economy" alone is read without a trailing
  // separator. A selected row can still be pressed and calls `onOptionSelected` again; it is
  // `disabled` that stops presses.
  return (
    <Pressable
      testID={`dropdown-field-item-${value}`}
      accessibilityRole={AccessibilityRoles.MENUITEM}
      accessibilityLabel={[label, subLabel].filter(Boolean).join(COMMA_SEPARATOR_WITH_SPACE)}
      accessibilityState={{selected: isOptionSelected, disabled}}
      disabled={disabled}
      onPress={press}
      style={[styles.row, isOptionSelected && styles.selected]}
    >
      {leadingFlag && (
        <View testID="dropdown-field-item-flag" style={styles.flag}>
          <Flag {...leadingFlag} />
        </View>
      )}
      {isLogoDataType && logo && (
        <View style={styles.logo}>
          <Logo name={logo} width={34} height={24} color="transparent" />
        </View>
      )}
      <View testID="dropdown-field-item-text-container" style={styles.texts}>
        <Text
          text={label}
          accessible={false}
          testID="dropdown-field-item-text"
          presetV2={TypographyPresetsEnum.BodyMBold}
          color={disabled ? text.neutral.tertiary : text.neutral.secondary}
        />
        {Boolean(subLabel) && (
          <Text
            text={subLabel}
            accessible={false}
            testID="dropdown-field-item-sublabel"
            presetV2={TypographyPresetsEnum.BodySRegular}
            color={text.neutral.tertiary}
          />
        )}
      </View>
      {isOptionSelected && (
        <Icon
          name={IconsCatalog.Checkmark}
          testID="dropdown-field-item-check-icon"
          width={20}
          height={20}
          color={icon.product.green}
        />
      )}
    </Pressable>
  );
};

/**
 * `selected` follows `row` in the style list and so replaces its background. `texts` takes the
 * free width, which pushes the checkmark to the end of the row and makes long labels wrap before
 * it.
 */
const makeStyles = ({spacing, semanticColors: {surface}}: Theme) =>
  StyleSheet.create({
    row: {
      flexDirection: 'row',
      alignItems: 'center',
      paddingVertical: spacing[SpacingPresetsEnum.SP5],
      paddingHorizontal: spacing[SpacingPresetsEnum.SP6],
      backgroundColor: surface.neutral.primary,
    },
    selected: {backgroundColor: surface.neutral.secondary},
    flag: {marginEnd: spacing[SpacingPresetsEnum.SP3]},
    logo: {marginRight: spacing[SpacingPresetsEnum.SP3]},
    texts: {flex: 1, gap: spacing[SpacingPresetsEnum.SP1]},
  });

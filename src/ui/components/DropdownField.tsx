/*
 * Draws a labelled form field that keeps no value of its own: the selected option comes in as a
 * prop and a pick goes out through a callback, so the parent has to pass the new option back
 * before the field shows it. A press hands the options and callbacks to a bottom sheet and then
 * sends an analytics event. The visible error, the border colour and the spoken label are worked
 * out again on every render from the props and the theme.
 */
import {StyleSheet, View} from 'react-native';
import {reportPress} from '../../analytics/reportPress';
import {useAnalyticsEvents} from '../../analytics/useAnalyticsEvents';
import {COMMA_SEPARATOR_WITH_SPACE, EMPTY_STRING, SPACE} from '../../common/general';
import {IconsCatalog} from '../../common/IconsCatalog';
import {Pressable} from '../controls/buttons/Pressable';
import type {DropdownOption} from '../controls/fields/DropdownFieldItem';
import {Icon, type IconProps} from '../controls/pictures/Icon';
import {Logo} from '../controls/pictures/Logo';
import {Text} from '../controls/texts/Text';
import {showSheet} from '../controls/windows/bottomSheets';
import {BottomSheetType} from '../controls/windows/SheetPayloads';
import type {Theme} from '../theme/createTheme';
import {RadiusPresetsEnum} from '../theme/radius';
import {SpacingPresetsEnum} from '../theme/spacing';
import {useStyles, useThemeV2} from '../theme/ThemeProviderV2';
import {TypographyPresetsEnum} from '../theme/typography';

/**
 * The error id is set on both the icon and the text of the error row, so a lookup by it can match
 * two elements.
 */
const testIDs = {
  container: 'dropdown-field-container',
  label: 'dropdown-field-label',
  subLabel: 'dropdown-field-sub-label',
  pressableContainer: 'dropdown-field-pressable-container',
  pressable: 'dropdown-field-pressable',
  leadingIcon: 'dropdown-field-leading-icon',
  logo: 'dropdown-field-logo',
  selectedOption: 'dropdown-field-selected-option',
  trailingIcon: 'dropdown-field-trailing-icon',
  hint: 'dropdown-field-hint',
  error: 'dropdown-field-error',
};

type Props = {
  label?: string;
  /** What only the screen reader adds to the label. */
  accessibilityHint?: string;
  /**
   * Independent of the error: both can be shown at once, the hint above the error.
   */
  hint?: string;
  /** Gone as soon as an option with a value is selected. */
  error?: string;
  /**
   * Shown in place of the selected label, in its own colour. It is not part of the spoken label.
   */
  placeholder?: string;
  selectedOption?: DropdownOption;
  /**
   * Takes over the label colour from the label above it, and serves as the subtitle of the sheet
   * when no `bottomSheetSubtitle` is given.
   */
  subLabel?: string;
  /**
   * Its own size and colour win over the defaults of the field, because it is spread after them.
   * Its test id and style are replaced.
   */
  leadingIcon?: IconProps;
  /** Of the sheet, which takes its name alone. */
  bottomSheetIcon?: IconProps;
  isDisabled?: boolean;
  options?: readonly DropdownOption[];
  onOptionSelected?: (option: DropdownOption) => void;
  /** The label keeps its place. */
  isInputAreaLabelHidden?: boolean;
  /** Without one the closing of the sheet is not reported. */
  componentId?: string;
  isStickyHeader?: boolean;
  /**
   * A missing or empty title gives way to the label of the field.
   */
  bottomSheetTitle?: string;
  bottomSheetSubtitle?: string;
  /** Options are shown as logos. */
  isLogoDataType?: boolean;
  /**
   * Handed on to the sheet; the field itself does not report with it.
   */
  optionSelectComponentId?: string;
  /** What is chosen is nobody else's business: analytics hears of the field alone. */
  isPrivate?: boolean;
};

/**
 * Has to be spread before other icon props, so that a caller's width or height can still override
 * it.
 */
const ICON = {width: 20, height: 20};

/** A field of a form whose value is picked from a list, in a sheet. */
export const DropdownField = ({
  label = EMPTY_STRING,
  accessibilityHint,
  hint,
  error,
  placeholder,
  selectedOption,
  subLabel,
  leadingIcon,
  bottomSheetIcon,
  isDisabled = false,
  options = [],
  onOptionSelected,
  isInputAreaLabelHidden = false,
  componentId,
  isStickyHeader = false,
  bottomSheetTitle,
  bottomSheetSubtitle,
  isLogoDataType = false,
  optionSelectComponentId,
  isPrivate = false,
}: Props) => {
  const styles = useStyles(makeStyles);
  const {componentColors, semanticColors} = useThemeV2().theme;
  const {surface, text, border, icon} = componentColors.dropdown;
  const {selectDropdownEvent} = useAnalyticsEvents();
  // Reads only the label of the option, while the error below depends on its value. An option with
  // a label and an empty value therefore shows its name and keeps the error.
  const selectedLabel = selectedOption?.label || EMPTY_STRING;
  // Undefined unless the field shows logos and the option has one, so an option without a logo
  // falls back to its text. When set, it also replaces the whole spoken label, the field's own
  // label included.
  const logo = isLogoDataType ? selectedOption?.logo : undefined;
  // The parent need not clear its error after a pick. With the error "Required", an option whose
  // value is "NL" gives undefined here, while no option, or one with an empty value, keeps
  // "Required".
  const shownError = selectedOption?.value ? undefined : error;

  // Opens the sheet with what this render knows and reports right after that, without waiting for
  // a choice. The event therefore carries the option selected before the sheet was opened, not the
  // one about to be picked.
  const press = () => {
    showSheet(BottomSheetType.DROPDOWN_FIELD_SELECTOR, {
      title: bottomSheetTitle || label,
      options,
      selectedOption,
      // The callback is optional for the field, so the sheet gets a function in any case, which
      // does nothing when there is no one to tell.
      onOptionSelected: option => onOptionSelected?.(option),
      onClose: () => {
        if (componentId) reportPress(componentId, componentId);
      },
      icon: bottomSheetIcon?.name,
      iconColor: semanticColors.icon.product.green,
      subtitle: bottomSheetSubtitle || subLabel || EMPTY_STRING,
      isStickyHeader,
      isLogoDataType,
      optionSelectComponentId,
      reportedOption: isPrivate ? label : undefined,
    });
    // A private field sends its label in place of the selection. The sheet gets the same
    // substitute as `reportedOption`, so the two have to be changed together.
    selectDropdownEvent(isPrivate ? label : selectedLabel);
  };

  // An error goes before the disabled state: a disabled field with an error keeps its disabled
  // background but gets the error border.
  const getBorderColor = () => {
    if (shownError) return semanticColors.border.system.error.accent;
    return isDisabled ? border.disabled : border.filled;
  };

  // The visible label and value are hidden from the screen reader because the pressable already
  // speaks both in its own label. Sublabel, hint and error are not part of that label and stay
  // readable by themselves.
  return (
    <View testID={testIDs.container}>
      <Text
        text={isInputAreaLabelHidden ? SPACE : label}
        accessible={false}
        testID={testIDs.label}
        presetV2={TypographyPresetsEnum.BodyMBold}
        // Above a second line it names whom the field is for.
        color={subLabel ? undefined : text.label}
        extraStyle={styles.label}
      />
      {subLabel && (
        <Text
          text={subLabel}
          testID={testIDs.subLabel}
          presetV2={TypographyPresetsEnum.BodyMBold}
          color={text.label}
          extraStyle={styles.label}
        />
      )}
      <View testID={testIDs.pressableContainer}>
        <Pressable
          testID={testIDs.pressable}
          accessibilityLabel={logo ?? `${label}${COMMA_SEPARATOR_WITH_SPACE}${selectedLabel}`}
          accessibilityHint={accessibilityHint}
          accessibilityState={{disabled: isDisabled}}
          aria-live="polite"
          disabled={isDisabled}
          onPress={press}
          style={[
            styles.field,
            {backgroundColor: isDisabled ? surface.disabled : surface.surface, borderColor: getBorderColor()},
          ]}
        >
          {leadingIcon && (
            <Icon
              {...ICON}
              color={semanticColors.icon.neutral.tertiary}
              {...leadingIcon}
              testID={testIDs.leadingIcon}
              style={styles.leadingIcon}
            />
          )}
          <View style={styles.value}>
            {logo ? (
              <Logo name={logo} testID={testIDs.logo} width={28} height={24} color="transparent" />
            ) : (
              <Text
                text={selectedLabel || placeholder}
                accessible={false}
                testID={testIDs.selectedOption}
                presetV2={TypographyPresetsEnum.BodyMBold}
                color={selectedLabel ? text.input.filled : text.input.placeholder}
              />
            )}
          </View>
          <Icon
            {...ICON}
            name={IconsCatalog.ChevronDown}
            testID={testIDs.trailingIcon}
            color={isDisabled ? icon.default.disabled : text.input.placeholder}
          />
        </Pressable>
      </View>
      {hint && (
        <Text
          text={hint}
          testID={testIDs.hint}
          presetV2={TypographyPresetsEnum.BodySRegular}
          color={semanticColors.text.neutral.secondary}
          extraStyle={styles.hint}
        />
      )}
      {shownError && (
        <View style={styles.error}>
          <Icon
            {...ICON}
            name={IconsCatalog.WarningCircle}
            testID={testIDs.error}
            color={semanticColors.icon.system.error.primary}
          />
          <Text
            text={shownError}
            aria-live="polite"
            testID={testIDs.error}
            presetV2={TypographyPresetsEnum.BodySRegular}
            color={text.error}
            extraStyle={styles.errorText}
          />
        </View>
      )}
    </View>
  );
};

/**
 * The value takes all the free width, which pushes the chevron to the far edge. The error text may
 * shrink, so a long one wraps beside its icon.
 */
const makeStyles = ({spacing, radius}: Theme) =>
  StyleSheet.create({
    label: {marginBottom: spacing[SpacingPresetsEnum.SP2]},
    field: {
      flexDirection: 'row',
      alignItems: 'center',
      padding: spacing[SpacingPresetsEnum.SP3],
      borderWidth: 1,
      borderRadius: radius[RadiusPresetsEnum.R3],
    },
    leadingIcon: {marginRight: spacing[SpacingPresetsEnum.SP3]},
    value: {flex: 1},
    hint: {marginTop: spacing[SpacingPresetsEnum.SP2]},
    error: {
      flexDirection: 'row',
      width: '85%',
      marginTop: spacing[SpacingPresetsEnum.SP2],
      gap: spacing[SpacingPresetsEnum.SP2],
    },
    errorText: {flexShrink: 1},
  });

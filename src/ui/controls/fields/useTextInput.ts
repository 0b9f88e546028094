/*
 * Decides the look of a text field from its variant and state, as rules that close over the theme.
 * `useTextInput` hands `makeRules` to `useStyles`, and the rules take the current state or value
 * at each call. The search variant has one fixed box, whatever its state; the input variant
 * changes its border and background with focus, error and disabling. Hint, hint colour and
 * trailing icon depend on the error flag, not on the variant.
 */
import {IconsCatalog} from '../../../common/IconsCatalog';
import type {Theme} from '../../theme/createTheme';
import {RadiusPresetsEnum} from '../../theme/radius';
import {SpacingPresetsEnum} from '../../theme/spacing';
import {useStyles} from '../../theme/ThemeProviderV2';
import {TypographyPresetsEnum} from '../../theme/typography';
import type {IconProps} from '../pictures/Icon';

export enum TextInputVariantEnum {
  INPUT = 'input',
  SEARCH = 'search',
}

type State = {
  variant?: TextInputVariantEnum;
  isDisabled?: boolean;
  isErrorOccurred?: boolean;
  isFocused?: boolean;
};

const isSearch = (variant?: TextInputVariantEnum) => variant === TextInputVariantEnum.SEARCH;

const makeRules = ({spacing, radius, semanticColors, componentColors: {textInput, dropdown}}: Theme) => {
  const {surface, border, text} = semanticColors;
  const getBorderColor = ({isFocused, isErrorOccurred}: State) => {
    // Focus goes before an error: a focused field with an error gets the focus colour, and the
    // error colour comes back once focus leaves.
    if (isFocused) return textInput.border.focus;
    return isErrorOccurred ? textInput.border.error : textInput.border.placeholder;
  };
  return {
    getTextInputProperties: (state: State) =>
      isSearch(state.variant)
        ? {
            backgroundColor: surface.neutral.primary,
            borderColor: border.neutral.secondary,
            borderWidth: 1,
            borderRadius: radius[RadiusPresetsEnum.Full],
          }
        : {
            backgroundColor: state.isDisabled ? textInput.surface.disabled : textInput.surface.surface,
            borderColor: getBorderColor(state),
            borderWidth: state.isFocused ? 2 : 1,
            borderRadius: radius[RadiusPresetsEnum.R3],
          },
    // With an error only `errorText` counts: when it is missing the message is undefined, and the
    // hint does not stand in for it.
    getHintMessage: ({
      isErrorOccurred,
      hintText,
      errorText,
    }: Pick<State, 'isErrorOccurred'> & {hintText?: string; errorText?: string}) => ({
      hintMessage: isErrorOccurred ? errorText : hintText,
    }),
    getHintMessageProperties: ({isErrorOccurred}: Pick<State, 'isErrorOccurred'>) => ({
      hintMessageColor: isErrorOccurred ? textInput.text.error : textInput.text.input.placeholder,
    }),
    // An error replaces the caller's icon whole, so its own props, such as `onPress`, are gone as
    // long as the error lasts.
    getTrailingIconProperties: ({
      isErrorOccurred,
      trailingIcon,
    }: Pick<State, 'isErrorOccurred'> & {trailingIcon?: IconProps}): {trailingIconConfig?: IconProps} => ({
      trailingIconConfig: isErrorOccurred
        ? {name: IconsCatalog.WarningCircle, color: dropdown.icon.error}
        : trailingIcon,
    }),
    getPaddingValues: (variant?: TextInputVariantEnum) =>
      isSearch(variant)
        ? {
            paddingVertical: spacing[SpacingPresetsEnum.SP4],
            paddingHorizontal: spacing[SpacingPresetsEnum.SP6],
          }
        : {
            paddingVertical: spacing[SpacingPresetsEnum.SP3],
            paddingHorizontal: spacing[SpacingPresetsEnum.SP4],
          },
    // Any text at all makes the input variant bold, while search is bold even when empty.
    getTextPreset: (value: string, variant?: TextInputVariantEnum) => {
      if (isSearch(variant)) return TypographyPresetsEnum.BodySBold;
      return value ? TypographyPresetsEnum.BodyMBold : TypographyPresetsEnum.BodyMRegular;
    },
    getTextColor: (value: string, variant?: TextInputVariantEnum) => {
      if (isSearch(variant)) return value ? text.neutral.primary : text.neutral.tertiary;
      return value ? textInput.text.input.filled : textInput.text.input.placeholder;
    },
  };
};

/** How a text field looks, by variant and state. */
export const useTextInput = () => useStyles(makeRules);

/*
 * Holds the rules that turn a button's type, size and state into its look. Colours are picked from
 * the component colours that the caller passes in; distances, radii and typography leave as preset
 * names, which the caller looks up in the theme. The tables map enum members to keys and measures,
 * and the functions in `rules` read them without keeping any state.
 */
import type {TextStyle} from 'react-native';
import type {ComponentColors} from '../../theme/componentColors';
import {RadiusPresetsEnum} from '../../theme/radius';
import {SpacingPresetsEnum} from '../../theme/spacing';
import {TypographyPresetsEnum} from '../../theme/typography';

/**
 * The members are numbers and `Primary` is 0, so a type that may be missing has to be compared
 * with `undefined` and not tested for truth. The same goes for `Small` below.
 */
export enum ButtonTypesEnum {
  Primary,
  Secondary,
  Tertiary,
  Quaternary,
}

export enum ButtonSizesEnum {
  Small,
  Medium,
  Large,
  ExtraLarge,
}

export enum ButtonStatesEnum {
  Default = 'Default',
  Focused = 'Focused',
  Pressed = 'Pressed',
  Disabled = 'Disabled',
  Loading = 'Loading',
}

type Colors = ComponentColors['button'];
type Look = {type: ButtonTypesEnum; colors: Colors; state: ButtonStatesEnum};

const GROUPS = {
  [ButtonTypesEnum.Primary]: 'primary',
  [ButtonTypesEnum.Secondary]: 'secondary',
  [ButtonTypesEnum.Tertiary]: 'tertiary',
  [ButtonTypesEnum.Quaternary]: 'quaternary',
} as const;

/**
 * Only surfaces have a colour for each state. The keys are not just the names in lower case:
 * `Focused` becomes "focus".
 */
const SURFACES = {
  [ButtonStatesEnum.Default]: 'default',
  [ButtonStatesEnum.Focused]: 'focus',
  [ButtonStatesEnum.Pressed]: 'pressed',
  [ButtonStatesEnum.Disabled]: 'disabled',
  [ButtonStatesEnum.Loading]: 'loading',
} as const;

/**
 * `padding` serves buttons with a label and `side` those with only an icon. A large icon button is
 * 44 by 44, so an icon of 20 in its middle has 12 on each side.
 */
const SIZES = {
  [ButtonSizesEnum.Small]: {
    text: TypographyPresetsEnum.BodySBold,
    padding: {vertical: SpacingPresetsEnum.SP2, horizontal: SpacingPresetsEnum.SP4},
    side: 32,
  },
  [ButtonSizesEnum.Medium]: {
    text: TypographyPresetsEnum.BodyMBold,
    padding: {vertical: SpacingPresetsEnum.SP2, horizontal: SpacingPresetsEnum.SP5},
    side: 36,
  },
  [ButtonSizesEnum.Large]: {
    text: TypographyPresetsEnum.BodyMBold,
    padding: {vertical: SpacingPresetsEnum.SP3, horizontal: SpacingPresetsEnum.SP6},
    side: 44,
  },
  [ButtonSizesEnum.ExtraLarge]: {
    text: TypographyPresetsEnum.BodyMBold,
    padding: {vertical: SpacingPresetsEnum.SP4, horizontal: SpacingPresetsEnum.SP6},
    side: 52,
  },
};

const NO_PADDING = {vertical: SpacingPresetsEnum.SP0, horizontal: SpacingPresetsEnum.SP0};
const UNDERLINED: TextStyle = {textDecorationLine: 'underline'};

/**
 * Focus and loading keep the default colour of the text. A press changes it for the tertiary type
 * alone, and this case has to come before the general lookup, which knows only "disabled" and
 * "default".
 */
const getContentColor = ({type, colors: {text}, state}: Look) => {
  if (type === ButtonTypesEnum.Tertiary && state === ButtonStatesEnum.Pressed)
    return text.tertiary.hoverFocus;
  return text[GROUPS[type]][state === ButtonStatesEnum.Disabled ? 'disabled' : 'default'];
};

/**
 * Goes together with `getBorderWidth`: the secondary type is the only one with a width, so the
 * others need no colour. A type that gets a border has to be added in both.
 */
const getBorderColor = ({type, colors: {border}, state}: Look) =>
  type === ButtonTypesEnum.Secondary
    ? border.secondary[state === ButtonStatesEnum.Disabled ? 'disabled' : 'default']
    : undefined;

/**
 * One object for all buttons, made once. `useButton` hands out this same one at each call, so
 * nothing here may depend on the theme except through `look`.
 */
const rules = {
  getButtonProperties: (look: Look) => ({
    backgroundColor: look.colors.surface[GROUPS[look.type]][SURFACES[look.state]],
    contentColor: getContentColor(look),
    borderColor: getBorderColor(look),
  }),
  getButtonTextPreset: (size: ButtonSizesEnum) => SIZES[size].text,
  // A preset's name and not a number of points; the button reads `spacing` with it.
  getIconSpacing: () => SpacingPresetsEnum.SP2,
  getButtonPadding: (size: ButtonSizesEnum, isIconButton: boolean) =>
    isIconButton ? NO_PADDING : SIZES[size].padding,
  /** A button with a label takes the size of what it holds. */
  getButtonDimensions: (size: ButtonSizesEnum, isIconButton: boolean) =>
    isIconButton ? {width: SIZES[size].side, height: SIZES[size].side} : undefined,
  getBorderRadius: (type: ButtonTypesEnum) =>
    type === ButtonTypesEnum.Tertiary ? RadiusPresetsEnum.R0 : RadiusPresetsEnum.Full,
  getBorderWidth: (type: ButtonTypesEnum) => (type === ButtonTypesEnum.Secondary ? 1 : 0),
  // Reaches the text through `extraStyle`. The button leaves the blanks around a tertiary label
  // away for the sake of this line.
  getTextContentStyle: (type: ButtonTypesEnum) =>
    type === ButtonTypesEnum.Tertiary ? UNDERLINED : undefined,
};

/** How type, size and state make the look of a button. */
export const useButton = () => rules;

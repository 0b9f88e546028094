/*
 * Maps colours named by purpose to the parts of buttons, text fields, dropdowns and seats, one
 * entry for each state a part can be in. The functions are pure: each picks the groups it needs
 * out of the semantic colours and returns a nested object read as part, variant, state. They hold
 * no colour values of their own apart from full transparency, so a change of palette reaches a
 * control through the semantic layer alone. The combined function calls them with the same input,
 * and the exported type is inferred from its result.
 */
import type {SemanticColors} from './semanticColors';

/**
 * Fills the tertiary button in all its states, so whatever lies behind that button shows through.
 */
const TRANSPARENT = 'transparent';

/**
 * While loading, a button keeps the surface of its default state; hover, focus and pressed share
 * one stronger surface. With the light palette the primary surface goes from #E20076 to #CE006B.
 * The tertiary variant has no surface to change, so its feedback comes from navy text and icons
 * turning to the darker accent. Mind the keys: its text has a single hoverFocus entry, while its
 * icon has hover and pressed. Quaternary has no border entry at all.
 */
const getComponentButtonColors = ({surface, text, border, icon}: SemanticColors) => ({
  surface: {
    primary: {
      default: surface.product.fuchsia,
      hover: surface.product.fuchsiaAccent,
      focus: surface.product.fuchsiaAccent,
      pressed: surface.product.fuchsiaAccent,
      disabled: surface.neutral.disabled,
      loading: surface.product.fuchsia,
    },
    secondary: {
      default: surface.neutral.primary,
      hover: surface.neutral.secondary,
      focus: surface.neutral.secondary,
      pressed: surface.neutral.secondary,
      disabled: surface.neutral.primary,
      loading: surface.neutral.primary,
    },
    tertiary: {
      default: TRANSPARENT,
      hover: TRANSPARENT,
      focus: TRANSPARENT,
      pressed: TRANSPARENT,
      disabled: TRANSPARENT,
      loading: TRANSPARENT,
    },
    quaternary: {
      default: surface.alpha.black30,
      hover: surface.alpha.black40,
      focus: surface.alpha.black40,
      pressed: surface.alpha.black40,
      disabled: surface.alpha.black20,
      loading: surface.alpha.black30,
    },
  },
  text: {
    primary: {default: text.neutral.white, disabled: text.neutral.tertiary},
    secondary: {default: text.product.navy, disabled: text.neutral.tertiary},
    tertiary: {
      default: text.product.navy,
      hoverFocus: text.product.navyAccent,
      disabled: text.neutral.tertiary,
    },
    quaternary: {default: text.neutral.white, disabled: text.alpha.white50},
  },
  border: {
    primary: {focusRing: border.neutral.focus},
    secondary: {
      default: border.product.navySubtle,
      disabled: border.neutral.secondary,
      focusRing: border.neutral.focus,
    },
    tertiary: {focusRing: border.neutral.focus},
  },
  icon: {
    primary: {default: icon.neutral.white, disabled: icon.neutral.tertiary},
    secondary: {default: icon.product.navy, disabled: icon.neutral.tertiary},
    tertiary: {
      default: icon.product.navy,
      hover: icon.product.navyAccent,
      pressed: icon.product.navyAccent,
      disabled: icon.neutral.tertiary,
    },
    quaternary: {default: icon.neutral.white, disabled: icon.alpha.black50},
  },
});

/**
 * In the error state the typed text keeps its usual colours, tertiary for the placeholder and
 * primary once filled; the border, the icon and the separate error message carry the red. A filled
 * field returns to the border it had while empty, so only hover, focus, disabled and error stand
 * out. The dropdown uses this same function, so an edit here changes both controls.
 */
const getComponentTextInputColors = ({surface, text, border, icon}: SemanticColors) => ({
  surface: {surface: surface.neutral.primary, disabled: surface.neutral.secondary},
  text: {
    input: {
      placeholder: text.neutral.tertiary,
      hover: text.neutral.tertiary,
      focus: text.neutral.primary,
      filled: text.neutral.primary,
      disabled: text.neutral.tertiary,
      error: {placeholder: text.neutral.tertiary, filled: text.neutral.primary},
    },
    label: text.neutral.tertiary,
    error: text.system.error.default,
  },
  border: {
    placeholder: border.neutral.primary,
    hover: border.neutral.hoverStrong,
    focus: border.neutral.focus,
    filled: border.neutral.primary,
    disabled: border.neutral.secondary,
    error: border.system.error.accent,
    loading: border.neutral.primary,
  },
  icon: {
    default: {
      default: icon.neutral.tertiary,
      disabled: text.neutral.tertiary,
      loading: surface.neutral.quaternary,
    },
    error: icon.system.error.primary,
  },
});

/** A dropdown looks like a text field. */
const getComponentDropdownColors = getComponentTextInputColors;

/**
 * Each kind of seat has its own hue, pale when free and strong when selected: a regular seat goes
 * from #AFD9C5 to #047C42 in the light palette. Selected text is white for all kinds, and the
 * disabled surface is one shared grey, so a disabled seat no longer shows its kind by its surface.
 */
const getComponentSeatColors = ({surface, text}: SemanticColors) => ({
  firstRow: {
    surface: {
      default: surface.product.navySubtle,
      selected: surface.product.navy,
      disabled: surface.neutral.disabled,
    },
    text: {default: text.product.navyAccent, selected: text.neutral.white},
  },
  regular: {
    surface: {
      default: surface.system.success.subtle,
      selected: surface.system.success.highlighted,
      disabled: surface.neutral.disabled,
    },
    text: {default: text.system.success.default, selected: text.neutral.white},
  },
  upfront: {
    surface: {
      default: surface.system.info.subtle,
      selected: surface.system.info.highlighted,
      disabled: surface.neutral.disabled,
    },
    text: {default: text.system.info.default, selected: text.neutral.white},
  },
  extraLegroom: {
    surface: {
      default: surface.product.fuchsiaSubtle,
      selected: surface.product.fuchsia,
      disabled: surface.neutral.disabled,
    },
    text: {default: text.product.fuchsiaAccent, selected: text.neutral.white},
  },
});

/** The colour of each part of a control in each of its states. */
export const getComponentColors = (colors: SemanticColors) => ({
  button: getComponentButtonColors(colors),
  textInput: getComponentTextInputColors(colors),
  dropdown: getComponentDropdownColors(colors),
  seat: getComponentSeatColors(colors),
});

/**
 * Inferred from the function, so a key renamed above shows up as a type error wherever it is read.
 */
export type ComponentColors = ReturnType<typeof getComponentColors>;

/** Hears of each press of the phone's back button, which does nothing else then. Returns how to stop. */
export type OnBackButton = (onPress: () => void) => () => void;

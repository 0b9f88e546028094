/**
 * Keeps the screen behind a window out of reach of keys, screen reader and the back button, which is the
 * window's then. Returns how to let go.
 */
export type HoldScreenBehind = (onBack: () => void) => () => void;

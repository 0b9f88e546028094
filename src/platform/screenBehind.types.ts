/** Keeps the screen behind a window out of reach of keys and screen reader. Returns how to let go. */
export type HoldScreenBehind = () => () => void;

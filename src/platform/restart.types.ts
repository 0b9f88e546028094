/** Starts the whole app anew, as if it had been closed and opened again. */
export type RestartApp = () => void;

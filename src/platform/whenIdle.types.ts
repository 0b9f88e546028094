/** Settles at a moment when nobody waits for the app. */
export type WhenIdle = () => Promise<void>;

/** A text that stays the same for this phone; empty when the phone gives none. */
export type GetDeviceId = () => Promise<string>;

/** Opens the page of the phone's settings where the user changes what this app may do. */
export type OpenSystemSettings = () => Promise<void>;

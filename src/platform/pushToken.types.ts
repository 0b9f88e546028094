/** The address under which the airline's messages reach this app. Fails when the phone cannot get one. */
export type GetPushToken = () => Promise<string>;

/** The kinds of bearer token. `ACCESS` is 0: test for absence, not for truth. */
export enum TOKEN_TYPE {
  /** Of a signed-in customer. */
  ACCESS,
  /** Only ever traded for a new login token. */
  REFRESH,
  /** For one booking: its reference, a last name and the flight date. */
  BBL,
  /** For this device. */
  DEVICE,
}

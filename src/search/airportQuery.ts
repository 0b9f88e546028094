/** Which question brought the list of airports. */
export enum AirportQueryStatus {
  /** The one for the traveller's country. */
  POS = 'POS',
  /** The one for the traveller's position: there is a list of airports nearby. */
  LOCATION = 'LOCATION',
  DEFAULT = 'DEFAULT',
}

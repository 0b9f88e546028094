import {REGION} from '../common/localeTags';

/** Which question brought the list of airports. */
export enum AirportQueryStatus {
  /** The one for the traveller's country. */
  POS = 'POS',
  /** The one for the traveller's position: there is a list of airports nearby. */
  LOCATION = 'LOCATION',
  DEFAULT = 'DEFAULT',
}

/** Countries in which the airline sells. */
export const pointOfSaleList: readonly string[] = [
  REGION.BE,
  REGION.DE,
  REGION.ES,
  REGION.FR,
  REGION.IT,
  REGION.NL,
  REGION.PT,
  REGION.UK,
];

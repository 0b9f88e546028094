export enum SeatTypeEnum {
  REGULAR,
  DISABLED,
  LEGROOM,
  FIRST_ROW,
  SELECTED,
  UPFRONT,
  NON_EXISTENT,
}

const SEAT_TYPES = new Map([
  ['Standard', SeatTypeEnum.REGULAR],
  ['StandardUpfront', SeatTypeEnum.REGULAR],
  ['Upfront', SeatTypeEnum.UPFRONT],
  ['ExtraLegSpace', SeatTypeEnum.LEGROOM],
  ['FirstRow', SeatTypeEnum.FIRST_ROW],
  ['Unavailable', SeatTypeEnum.DISABLED],
]);

/** The backend and the editors of the CMS use the same names. */
export const convertSeatTypeToDto = (name = '') => SEAT_TYPES.get(name) ?? SeatTypeEnum.NON_EXISTENT;

/** The name under which a type of seat is known elsewhere. */
export const SeatTypeEnumToSeatType: Readonly<Record<SeatTypeEnum, string>> = {
  [SeatTypeEnum.REGULAR]: 'Standard',
  [SeatTypeEnum.DISABLED]: 'Unavailable',
  [SeatTypeEnum.LEGROOM]: 'ExtraLegSpace',
  [SeatTypeEnum.FIRST_ROW]: 'FirstRow',
  [SeatTypeEnum.SELECTED]: 'Unavailable',
  [SeatTypeEnum.UPFRONT]: 'Upfront',
  [SeatTypeEnum.NON_EXISTENT]: 'Unavailable',
};

/** What the app tells apart of the states that a seat can be in. */
export enum SeatStatusEnum {
  AVAILABLE,
  UNAVAILABLE,
  OTHER,
}

import {DOT_SEPARATOR, EMPTY_STRING, MIDDLE_DASH} from '../../common/general';
import {CURRENCY_SYMBOLS} from '../../common/prices';
import {SeatStatusEnum, SeatTypeEnum} from '../../common/seatTypes';
import type {BookingDetailDTO} from '../../content/pages/bookingDetail';
import type {
  PassengerDTO,
  SeatDTO,
  SeatLegendDTO,
  SelectedSeatWithPassengerDTO,
} from '../../shopping/shoppingSlice';
import type {Theme} from '../../ui/theme/createTheme';

/** What is shown of a seat, and told of it. */

const SYMBOLS: Readonly<Record<string, string>> = {...CURRENCY_SYMBOLS, USD: '$', JPY: '¥', GBP: '£'};

/** A currency without a symbol shows its code. */
const convertISO4217ToSymbol = (code: string) => SYMBOLS[code.toUpperCase()] ?? code.toUpperCase();

const FREE = `${CURRENCY_SYMBOLS.EUR}0`;

/** Empty for a seat that can't be had. */
export const getSeatPrice = ({status, type, price}: SeatDTO) => {
  if (status !== SeatStatusEnum.AVAILABLE || type === SeatTypeEnum.DISABLED) return EMPTY_STRING;
  return price.amount === 0 ? FREE : `${convertISO4217ToSymbol(price.currency)}${price.amount}`;
};

export const getPriceRange = ({type, lowestPrice, highestPrice}: SeatLegendDTO) => {
  if (type === SeatTypeEnum.DISABLED) return EMPTY_STRING;
  const lowest = lowestPrice.currency
    ? `${convertISO4217ToSymbol(lowestPrice.currency)}${lowestPrice.amount}`
    : EMPTY_STRING;
  const isRange = highestPrice.currency && highestPrice.amount !== lowestPrice.amount;
  return (isRange ? `${lowest}${MIDDLE_DASH}${highestPrice.amount}` : lowest) || FREE;
};

export type SeatGroups = BookingDetailDTO['seatSection']['addSeatPage']['seatGroups'];

export const getSeatTypeName = (groups: SeatGroups, type: SeatTypeEnum) =>
  groups.find(group => group.type === type)?.text ?? EMPTY_STRING;

const KINDS = [SeatTypeEnum.FIRST_ROW, SeatTypeEnum.LEGROOM, SeatTypeEnum.UPFRONT, SeatTypeEnum.DISABLED];

/** A seat of this booking keeps its kind, whatever the service says of it. */
export const getSeatType = ({status, type}: SeatDTO, assignedPassenger?: PassengerDTO) => {
  if (!assignedPassenger && status !== SeatStatusEnum.AVAILABLE) return SeatTypeEnum.DISABLED;
  return KINDS.includes(type) ? type : SeatTypeEnum.REGULAR;
};

/** Who of the booking has a seat. */
export const getAlreadyAssignedPassengerForSeat = (
  {reference}: SeatDTO,
  entries: readonly SelectedSeatWithPassengerDTO[],
  flightId: string,
) =>
  entries.find(entry => entry.seatReference === reference && entry.flightId === flightId)?.assignedPassenger;

/** None when a name is missing. */
export const getPassengerInitials = ({firstName, lastName}: PassengerDTO) =>
  firstName && lastName
    ? [firstName, lastName].map(name => `${name.charAt(0).toUpperCase()}${DOT_SEPARATOR}`).join(EMPTY_STRING)
    : EMPTY_STRING;

const COLOURS: Partial<Record<SeatTypeEnum, keyof Theme['componentColors']['seat']>> = {
  [SeatTypeEnum.REGULAR]: 'regular',
  [SeatTypeEnum.UPFRONT]: 'upfront',
  [SeatTypeEnum.LEGROOM]: 'extraLegroom',
  [SeatTypeEnum.FIRST_ROW]: 'firstRow',
};

export const getSeatColors = (
  {componentColors: {seat}, semanticColors}: Theme,
  type: SeatTypeEnum,
  isSelected: boolean,
) => {
  const name = COLOURS[type];
  const state = isSelected ? 'selected' : 'default';
  const {surface, text} = seat[name ?? 'regular'];
  return {
    backgroundColor: name ? surface[state] : semanticColors.surface.neutral.disabled,
    color: text[state],
  };
};

import {ProductCodeEnum} from '../../common/enums';
import {
  getAvailabilityCount,
  isBoughtForAllPassengers,
  type Sales,
} from '../../shopping/shared/productAvailability';

/** In the order of the cards: what can be bought comes first. */
export enum PreCheckInAncillaryCardState {
  Add = 'add',
  SoldOut = 'soldout',
  Added = 'added',
}
const {Add, SoldOut, Added} = PreCheckInAncillaryCardState;

/** Whether a product can be added to a flight. Without a code any product of its kind counts as bought. */
export const getCardState = (sales: Sales | undefined, code?: string) => {
  if (!sales) return Add;
  if (isBoughtForAllPassengers(sales, code)) return Added;
  if (getAvailabilityCount(sales) > 0) return Add;
  const hasAnybodyLounge =
    code === ProductCodeEnum.Lounge &&
    sales.passengers?.some(({products}) =>
      products.some(product => product.code === code && product.isBought),
    );
  return hasAnybodyLounge ? Added : SoldOut;
};

const ORDER = Object.values(PreCheckInAncillaryCardState);

export const sortCards = <Card extends {state: PreCheckInAncillaryCardState}>(cards: readonly Card[]) =>
  [...cards].sort((one, other) => ORDER.indexOf(one.state) - ORDER.indexOf(other.state));

import {ProductCodeEnum} from '../../common/enums';
import {
  getAvailabilityCount,
  getHighestProductCodeByValue,
  hasEligibleOrBoughtPassenger,
  isBoughtForAllPassengers,
  type Sales,
} from '../../shopping/shared/productAvailability';

type FlightSales = {
  cabin?: Sales & {isAllProductBought?: boolean};
  hold?: Sales & {isLuggageMax?: boolean};
  lounge?: Sales;
};

/** Whether there is still something to offer before the check-in. */
export const computeLuggageAvailable = ({cabin, hold, lounge}: FlightSales) => {
  const cabinCount = getAvailabilityCount(cabin);
  const isBagOffered =
    (cabinCount > 0 && !cabin?.isAllProductBought) || (getAvailabilityCount(hold) > 0 && !hold?.isLuggageMax);
  const heaviest = getHighestProductCodeByValue(hold, ProductCodeEnum.HoldLuggage);
  if (!isBoughtForAllPassengers(hold, heaviest)) return isBagOffered;
  if (!hasEligibleOrBoughtPassenger(lounge, ProductCodeEnum.Lounge)) return isBagOffered;
  const isAllBought =
    isBoughtForAllPassengers(lounge, ProductCodeEnum.Lounge) &&
    isBoughtForAllPassengers(cabin, ProductCodeEnum.CabinLuggage);
  return !isAllBought && (getAvailabilityCount(lounge) > 0 || cabinCount > 0);
};

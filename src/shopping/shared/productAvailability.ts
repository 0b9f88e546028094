type Offer = {code: string; availabilityCount?: number};
type Option = {code: string; isBought?: boolean; isEligible?: boolean};

/** What is sold of one kind for a flight, and what each passenger has of it or may have. */
export type Sales = {
  products?: readonly Offer[];
  passengers?: readonly {products: readonly Option[]}[];
};

export const getAvailabilityCount = (sales?: Sales) =>
  Math.max(0, ...(sales?.products ?? []).map(({availabilityCount = 0}) => availabilityCount));

/** Whether a passenger has such an option. Without a code that of any product counts. */
const hasOption =
  (isMeant: (option: Option) => boolean | undefined, code?: string) =>
  ({products}: {products: readonly Option[]}) =>
    products.some(option => (code === undefined || option.code === code) && isMeant(option));

export const isBoughtForAllPassengers = (sales?: Sales, code?: string) => {
  const passengers = sales?.passengers ?? [];
  return passengers.length > 0 && passengers.every(hasOption(({isBought}) => isBought, code));
};

export const hasEligibleOrBoughtPassenger = (sales?: Sales, code?: string) =>
  (sales?.passengers ?? []).some(hasOption(({isEligible, isBought}) => isEligible || isBought, code));

export const hasEligiblePassengerAmongNotBought = (sales?: Sales, code?: string) =>
  (sales?.passengers ?? []).some(hasOption(({isEligible, isBought}) => isEligible && !isBought, code));

export const isAnyPassengerEligibleForProduct = (
  productAvailability: readonly (Sales & {category: string})[] | undefined,
  category: string,
) =>
  (productAvailability?.find(sales => sales.category === category)?.passengers ?? []).some(
    hasOption(({isEligible}) => isEligible),
  );

/** Of "5B15" and "5B40" the second: the digits of a code tell its weight. */
export const getHighestProductCodeByValue = (sales?: Sales, prefix = '') => {
  const getValue = ({code}: Offer) => Number(code.replace(/\D/g, ''));
  return (sales?.products ?? [])
    .filter(({code}) => code.startsWith(prefix))
    .reduce<Offer | undefined>(
      (highest, offer) => (highest && getValue(highest) >= getValue(offer) ? highest : offer),
      undefined,
    )?.code;
};

import {getPriceText} from '../../common/prices';
import type {PassengerProductsDTO, ProductOptionDTO} from '../../shopping/shoppingSlice';
import type {DropdownOption} from '../../ui/controls/fields/DropdownFieldItem';
import {type Bound, countPlaces} from './productChoices';

const UNIT = 'kg';
const MOST_FOR_ONE_BAG = 32;

const getLabel = ({value, isBought, price}: ProductOptionDTO, includedText: string) => {
  const weight = `${value} ${UNIT}`;
  if (isBought) return `${weight} (${includedText})`;
  return value === 0 ? weight : `${weight} (+${getPriceText(price)})`;
};

/**
 * The hold bags that a passenger can choose from, none being the first, and the one that stands on the page. The last
 * of a weight is for whoever has chosen it.
 */
export const getHoldLuggageDropdownOptionsForPassenger = (
  includedText: string,
  {products}: PassengerProductsDTO,
  bound: Bound,
): {options: DropdownOption[]; selected?: DropdownOption} => {
  const none = products.filter(({value}) => value === 0).slice(0, 1);
  const onSale = (bound.sales.products ?? [])
    .filter(({availabilityCount}) => availabilityCount > 0)
    .flatMap(({code}) => products.find(product => product.code === code && product.value !== 0) ?? [])
    .filter(
      ({code, isSelected, isBought, isEligible}) =>
        isSelected || isBought || (isEligible && countPlaces(bound, code) > 0),
    );
  const options = [...none, ...onSale].map(product => ({
    label: getLabel(product, includedText),
    value: product.code,
  }));
  const selected = products.find(({isSelected}) => isSelected);
  return {options, selected: selected ? options.find(({value}) => value === selected.code) : options[0]};
};

/** Somebody would have to carry it. */
export const isTooHeavy = ({products}: PassengerProductsDTO) =>
  products.some(({isSelected, isBought, value = 0}) => (isSelected || isBought) && value > MOST_FOR_ONE_BAG);

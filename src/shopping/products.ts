import {ProductCategoryEnum} from '../common/enums';
import {
  convertCabinLuggageAvailabilityApiToDto,
  convertHoldLuggageAvailabilityApiToDto,
  convertLoungeAvailabilityApiToDto,
} from './convertAvailability';

/** What can be bought beside seats. `include` is what a session has to tell for it. */
export const PRODUCTS = {
  lounge: {
    category: ProductCategoryEnum.Lounge,
    include: ['loungeProducts', 'products'],
    convert: convertLoungeAvailabilityApiToDto,
  },
  holdLuggage: {
    category: ProductCategoryEnum.HoldLuggage,
    include: ['holdLuggageProducts'],
    convert: convertHoldLuggageAvailabilityApiToDto,
  },
  /** The cabin bag. */
  handLuggage: {
    category: ProductCategoryEnum.CabinLuggage,
    include: ['cabinluggageProducts', 'products'],
    convert: convertCabinLuggageAvailabilityApiToDto,
  },
};

export type ProductSlot = keyof typeof PRODUCTS;
export const PRODUCT_SLOTS = Object.keys(PRODUCTS) as ProductSlot[];
export const ALL_PRODUCTS = [...new Set(PRODUCT_SLOTS.flatMap(slot => PRODUCTS[slot].include))].join();

import {
  anything,
  flag,
  type Json,
  listOf,
  number,
  optional,
  text,
  wireRecord,
} from '../../core/net/wireRecord';
import {Price} from './money';

/** What can be bought with a flight, and what of it somebody has. */

export const AdditionalInfo = wireRecord({name: anything, value: anything});

/** One product on sale on one flight. A count of 0 is sold out. */
export const ProductAvailability = wireRecord({
  code: text,
  availabilityCount: number,
  price: optional(Price),
  originalPrice: optional(Price),
  additionalInfo: optional(listOf(AdditionalInfo)),
});

/** One product as one passenger may have it. */
export const PassengerProductSelection = wireRecord({
  code: text,
  isSelected: flag,
  isBought: optional(flag),
  isEligible: flag,
  reasonCode: optional(text),
  price: optional(Price),
});

export const PassengerProductsSelection = wireRecord({
  passengerNumber: number,
  firstName: optional(text),
  lastName: optional(text),
  products: listOf(PassengerProductSelection),
});

/** `category` is a `ProductCategoryEnum`. */
export const ProductCategoryAvailability = wireRecord({
  category: text,
  products: listOf(ProductAvailability),
  passengers: listOf(PassengerProductsSelection),
});
export const ProductAvailabilityEnvelope = wireRecord({data: optional(listOf(ProductCategoryAvailability))});

export const PassengerProduct = wireRecord({
  passengerNumber: number,
  isSelected: flag,
  isBought: optional(flag),
  price: optional(Price),
});

/** One line of what a session holds. */
export const SelectedProduct = wireRecord({
  code: text,
  category: optional(text),
  flightId: text,
  note: optional(anything),
  passengers: listOf(PassengerProduct),
});

export const Product = wireRecord({
  code: text,
  flightId: optional(text),
  passengerNumbers: optional(listOf(number)),
  note: optional(anything),
});
export const UpdateProductsRequest = wireRecord({products: listOf(Product)});

export type ProductAvailability = Json<typeof ProductAvailability>;
export type PassengerProductSelection = Json<typeof PassengerProductSelection>;
export type PassengerProductsSelection = Json<typeof PassengerProductsSelection>;
export type ProductCategoryAvailability = Json<typeof ProductCategoryAvailability>;
export type SelectedProduct = Json<typeof SelectedProduct>;
export type UpdateProductsRequest = Json<typeof UpdateProductsRequest>;

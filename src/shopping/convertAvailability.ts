import type {PassengerProductSelection, ProductAvailability} from './wire/products';
import type {Infant, Passenger} from './wire/session';

/** One product that one passenger can choose. */
export type ProductOptionDTO = PassengerProductSelection & {
  /** The weight of a hold bag, in kilograms. */
  value?: number;
  /** What lounge access costs without a reduction. */
  originalPrice?: ProductAvailability['price'];
};

export type PassengerProductsDTO = {
  passengerNumber: number;
  firstName?: string;
  lastName?: string;
  infant?: Infant;
  products: ProductOptionDTO[];
  /** Of hold bags: no heavier one is sold. */
  isMaxBaggage?: boolean;
  /** Of the lounge. */
  quillmarkNumber?: number;
  quillmarkTierLevel?: Passenger['quillmarkTierLevel'];
};

/** What can be bought with one flight. */
export type AvailabilityFlightDTO = {
  flightId?: string;
  passengers?: PassengerProductsDTO[];
  products?: ProductAvailability[];
  /** Of cabin bags. */
  isAllProductBought?: boolean;
  /** Of hold bags: nobody can buy a heavier one. */
  isLuggageMax?: boolean;
};

export type CabinLuggageAvailabilityDTO = {
  outboundFlight: AvailabilityFlightDTO;
  inboundFlight: AvailabilityFlightDTO;
};
export type HoldLuggageAvailabilityDTO = CabinLuggageAvailabilityDTO;
export type LoungeAvailabilityDTO = Partial<CabinLuggageAvailabilityDTO>;

import {ProductCategoryEnum, ProductCodeEnum} from '../common/enums';
import {findEarlierBag, findPassenger, getHoldLuggageValue, type SessionDTO} from './convertSession';
import type {Price} from './wire/money';
import type {
  PassengerProductSelection,
  PassengerProductsSelection,
  ProductAvailability,
  ProductCategoryAvailability,
} from './wire/products';
import type {Infant, Passenger, Session} from './wire/session';

/** One product that one passenger can choose. */
export type ProductOptionDTO = PassengerProductSelection & {
  /** The weight of a hold bag, in kilograms. */
  value?: number;
  /** What lounge access costs without a reduction. */
  originalPrice?: Price;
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

export type AvailabilityDTO = {
  outboundFlight?: AvailabilityFlightDTO;
  inboundFlight?: AvailabilityFlightDTO;
};

/** What the store knows of the booking: an answer tells neither directions nor babies. */
type LiveSession = Pick<Partial<SessionDTO>, 'outboundFlight' | 'inboundFlight' | 'passengers'>;
type Offers = readonly ProductAvailability[];

const findCategory = ({flights}: Session, flightId: string, category: ProductCategoryEnum) =>
  flights
    ?.find(flight => flight.flightId === flightId)
    ?.productAvailability?.find(available => available.category === category);

const requireCategory = (
  session: Session,
  flightId: string,
  category: ProductCategoryEnum,
): ProductCategoryAvailability => {
  const found = findCategory(session, flightId, category);
  if (!found) throw new Error(`No ${category} for ${flightId}`);
  return found;
};

const findOffer = (offers: Offers, code: string) => offers.find(offer => offer.code === code);

const convertPassenger = (
  {passengerNumber, firstName, lastName}: PassengerProductsSelection,
  products: ProductOptionDTO[],
  passenger?: Passenger,
): PassengerProductsDTO => ({passengerNumber, firstName, lastName, infant: passenger?.infant, products});

const forBothFlights = <Flight>(live: LiveSession, convertFlight: (flightId?: string) => Flight) => ({
  outboundFlight: convertFlight(live.outboundFlight?.flightId),
  inboundFlight: convertFlight(live.inboundFlight?.flightId),
});

export const convertCabinLuggageAvailabilityApiToDto = (
  session: Session,
  live: LiveSession,
): AvailabilityDTO =>
  forBothFlights(live, (flightId): AvailabilityFlightDTO => {
    if (!flightId) return {};
    const {products, passengers} = requireCategory(session, flightId, ProductCategoryEnum.CabinLuggage);
    const earlierBag = {
      code: ProductCodeEnum.CabinLuggage,
      isSelected: true,
      isEligible: false,
      isBought: true,
      price: findOffer(products, ProductCodeEnum.CabinLuggage)?.price,
    };
    const getOptions = (entry: PassengerProductsSelection) =>
      findEarlierBag(session.products, flightId, entry.passengerNumber) ? [earlierBag] : entry.products;
    const entries = passengers.map(entry =>
      convertPassenger(entry, getOptions(entry), findPassenger(live.passengers, entry.passengerNumber)),
    );
    return {
      flightId,
      passengers: entries,
      products,
      isAllProductBought: entries.every(
        entry => entry.products.length > 0 && entry.products.every(({isBought}) => isBought),
      ),
    };
  });

const NO_BAG = {code: '5B00', price: {amount: 0, currency: ''}, isEligible: true, value: 0};

/** No offer costs less than nothing. */
const getBasePrice = (offers: Offers, code: string): Price | undefined => {
  const price = findOffer(offers, code)?.price;
  return price && price.amount < 0 ? {amount: 0, currency: price.currency} : price;
};

/** Who has a bag pays the difference to a heavier one. */
const getPriceAfter = (bought: Price | undefined, price: Price | undefined) =>
  bought?.amount && price?.amount
    ? {amount: price.amount - bought.amount, currency: price.currency || bought.currency}
    : price;

const convertHoldLuggageOptions = (options: PassengerProductSelection[], offers: Offers) => {
  const bought = options.find(({isBought}) => isBought);
  const boughtWeight = bought ? getHoldLuggageValue(bought.code) : 0;
  const boughtPrice = bought && (bought.price ?? findOffer(offers, bought.code)?.price);
  const bags = options
    .map(option => ({
      ...option,
      value: getHoldLuggageValue(option.code),
      price: getPriceAfter(boughtPrice, getBasePrice(offers, option.code)),
    }))
    .filter(({value, isEligible}) => !boughtWeight || value >= boughtWeight || isEligible);
  const isBagSelected = options.some(({isSelected, isBought}) => isSelected && !isBought);
  return {
    products: bought ? bags : [{...NO_BAG, isSelected: !isBagSelected}, ...bags],
    isMaxBaggage: Boolean(bought) && offers.at(-1)?.code === bought?.code,
  };
};

export const convertHoldLuggageAvailabilityApiToDto = (
  session: Session,
  live: LiveSession,
): AvailabilityDTO =>
  forBothFlights(live, (flightId): AvailabilityFlightDTO => {
    if (!flightId) return {isLuggageMax: true};
    const {products, passengers} = requireCategory(session, flightId, ProductCategoryEnum.HoldLuggage);
    const entries = passengers.map(entry => {
      const {products: options, isMaxBaggage} = convertHoldLuggageOptions(entry.products, products);
      return {
        ...convertPassenger(entry, options, findPassenger(live.passengers, entry.passengerNumber)),
        isMaxBaggage,
      };
    });
    return {
      flightId,
      passengers: entries,
      products,
      isLuggageMax: entries.every(({isMaxBaggage}) => isMaxBaggage),
    };
  });

const getLoungeOriginalPrice = (ownPrice?: Price, offer?: ProductAvailability) => {
  if (offer?.originalPrice) return offer.originalPrice;
  return ownPrice && offer?.price && offer.price.amount > ownPrice.amount ? offer.price : undefined;
};

export const convertLoungeAvailabilityApiToDto = (session: Session, live: LiveSession): AvailabilityDTO =>
  forBothFlights(live, (flightId): AvailabilityFlightDTO | undefined => {
    if (!flightId) return undefined;
    const {products = [], passengers = []} =
      findCategory(session, flightId, ProductCategoryEnum.Lounge) ?? {};
    const convertOption = (option: PassengerProductSelection) => {
      const offer = findOffer(products, option.code);
      const originalPrice = getLoungeOriginalPrice(option.price, offer);
      return {...option, price: option.price ?? offer?.price, originalPrice};
    };
    return {
      flightId,
      passengers: passengers.map(entry => {
        const passenger = findPassenger(live.passengers, entry.passengerNumber);
        return {
          ...convertPassenger(entry, entry.products.map(convertOption), passenger),
          quillmarkNumber: passenger?.quillmarkNumber,
          quillmarkTierLevel: passenger?.quillmarkTierLevel,
        };
      }),
      products,
    };
  });

import type {Booking, Extras, Passenger} from '../bookings';
import type {World} from '../world';

/** How many of a product a flight takes, by the ids of flights, where it is not as many as usual. */
export type Stock = Partial<Record<string, Partial<Record<string, number>>>>;

type Offer = {
  /** In euros. */
  price: number;
  /** On the second flight of a booking, where it differs. */
  inboundPrice?: number;
  memberPrice?: number;
  originalPrice?: number;
  /** So many on each flight. */
  usual: number;
};

export type Category = 'CabinLuggage' | 'HoldLuggage' | 'Lounge';

/** What is on sale, the lightest bag first. */
export const OFFERS: Readonly<Record<Category, Readonly<Record<string, Offer>>>> = {
  CabinLuggage: {CLUG: {price: 25, inboundPrice: 19, usual: 40}},
  HoldLuggage: {
    '5B15': {price: 20, usual: 120},
    '5B20': {price: 30, usual: 120},
    '5B25': {price: 36, usual: 120},
    '5B30': {price: 45, usual: 120},
    '5B40': {price: 60, usual: 120},
  },
  Lounge: {LOUG: {price: 35, memberPrice: 25, originalPrice: 50, usual: 30}},
};

const CATEGORIES = Object.keys(OFFERS) as Category[];

/** Cabin bags that came with an older fare. */
const EARLIER_CABIN_BAGS = ['FHL', 'FHLP'];

export const getCategory = (code: string): Category | undefined =>
  EARLIER_CABIN_BAGS.includes(code)
    ? 'CabinLuggage'
    : CATEGORIES.find(category => Object.hasOwn(OFFERS[category], code));

export const findOffer = (code: string): Offer | undefined => {
  const category = getCategory(code);
  return category && OFFERS[category][code];
};

export const isHoldBag = (code: string) => getCategory(code) === 'HoldLuggage';

export const getOfferPrice = (code: string, isInbound: boolean) => {
  const offer = findOffer(code);
  return (isInbound ? offer?.inboundPrice : undefined) ?? offer?.price ?? 0;
};

export const getPassengerPrice = (code: string, isInbound: boolean, {quillmarkNumber}: Passenger) =>
  (quillmarkNumber ? findOffer(code)?.memberPrice : undefined) ?? getOfferPrice(code, isInbound);

/** A bag in the cabin is one bag, under whichever code it was bought. */
export const hasProduct = ({products}: Extras, code: string) =>
  products.includes(code) ||
  (code === 'CLUG' && products.some(product => EARLIER_CABIN_BAGS.includes(product)));

/** Nobody buys the same twice, nor a lighter bag than the one that was bought. */
export const isWorthBuying = (place: Extras, code: string) => {
  const heldBag = isHoldBag(code) && place.products.find(isHoldBag);
  return !hasProduct(place, code) && !(heldBag && getOfferPrice(code, false) < getOfferPrice(heldBag, false));
};

const countSold = (bookings: readonly Booking[], flightId: string, code: string) =>
  bookings
    .flatMap(({flights}) => flights)
    .filter(flight => flight.flightId === flightId)
    .flatMap(({places}) => places)
    .filter(({products}) => products.includes(code)).length;

/** How many can still be sold. */
export const getAvailableCount = ({bookings, stock}: World, flightId: string, code: string) => {
  const count = stock[flightId]?.[code] ?? findOffer(code)?.usual ?? 0;
  return Math.max(0, count - countSold(bookings, flightId, code));
};

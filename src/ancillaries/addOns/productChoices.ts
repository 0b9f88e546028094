import {ProductCodeEnum} from '../../common/enums';
import {getKontentAITextWithParameter} from '../../content/elements/contentTexts';
import type {
  AvailabilityFlightDTO,
  PassengerProductsDTO,
  ProductOptionDTO,
  SelectedFlightDTO,
} from '../../shopping/shoppingSlice';

/** One flight: what is sold for it, and what the traveller wants each passenger to have. */
export type Bound = {
  flight: SelectedFlightDTO;
  /** As the airline keeps it. */
  sales: AvailabilityFlightDTO;
  /** As it stands on the page. */
  passengers: PassengerProductsDTO[];
};

type Passengers = readonly PassengerProductsDTO[];

/** Chosen and not paid. "0 kg" is the app's own word for no bag. */
export const findChosen = ({products}: PassengerProductsDTO) =>
  products.find(({isSelected, isBought, value}) => isSelected && !isBought && value !== 0);

export const findBought = ({products}: PassengerProductsDTO) => products.find(({isBought}) => isBought);

/**
 * Takes a product for a passenger, or leaves it again. A weight stays when it is chosen twice: the list has 0 kg for
 * leaving it. Nobody has two of a kind.
 */
export const handleUpdatePassengers = (passengers: Passengers, passengerNumber: number, code: string) =>
  passengers.map(passenger =>
    passenger.passengerNumber === passengerNumber
      ? {
          ...passenger,
          products: passenger.products.map(product => ({
            ...product,
            isSelected: product.code === code && (product.value !== undefined || !product.isSelected),
          })),
        }
      : passenger,
  );

type Change = {flightId: string; code: string; passengerNumbers: number[]};
export type Changes = {removals: Change[]; additions: Change[]};

const compare = (before: PassengerProductsDTO, after: PassengerProductsDTO, isHoldLuggage: boolean) => {
  const [held, wanted] = [findChosen(before)?.code, findChosen(after)?.code];
  if (held === wanted) return {};
  // A hold bag makes way for the next one by itself, also for the one that has been paid.
  const next = wanted ?? findBought(after)?.code;
  return isHoldLuggage && next ? {addition: next} : {removal: held, addition: wanted};
};

const groupByCode = (flightId: string, wishes: {code?: string; passengerNumber: number}[]): Change[] =>
  [...new Set(wishes.flatMap(({code}) => code ?? []))].map(code => ({
    flightId,
    code,
    passengerNumbers: wishes.flatMap(wish => (wish.code === code ? wish.passengerNumber : [])),
  }));

/** What has to be told to the airline, so that it keeps what stands on the page. */
export const getChanges = (bounds: readonly Bound[], isHoldLuggage = false): Changes => {
  const perBound = bounds.map(({flight: {flightId}, sales, passengers}) => {
    const changes = (sales.passengers ?? []).flatMap(before => {
      const {passengerNumber} = before;
      const after = passengers.find(passenger => passenger.passengerNumber === passengerNumber);
      return after ? {passengerNumber, ...compare(before, after, isHoldLuggage)} : [];
    });
    return {
      removals: groupByCode(
        flightId,
        changes.map(({removal, ...rest}) => ({...rest, code: removal})),
      ),
      additions: groupByCode(
        flightId,
        changes.map(({addition, ...rest}) => ({...rest, code: addition})),
      ),
    };
  });
  return {
    removals: perBound.flatMap(({removals}) => removals),
    additions: perBound.flatMap(({additions}) => additions),
  };
};

const findOffer = ({products = []}: AvailabilityFlightDTO, code: string) =>
  products.find(offer => offer.code === code);

export const getOfferPrice = (sales: AvailabilityFlightDTO, code: string) => findOffer(sales, code)?.price;

/** A cabin bag costs everybody the same. */
const getPrice = (sales: AvailabilityFlightDTO, {code, price}: ProductOptionDTO) =>
  code === ProductCodeEnum.CabinLuggage ? getOfferPrice(sales, code) : price;

/** Of what is chosen and not paid. */
export const getTotalAmount = (bounds: readonly Pick<Bound, 'sales' | 'passengers'>[]) =>
  bounds
    .flatMap(({sales, passengers}) =>
      passengers.flatMap(passenger => {
        const chosen = findChosen(passenger);
        return (chosen && getPrice(sales, chosen)) ?? [];
      }),
    )
    .reduce(
      (sum, {amount, currency}) => ({
        amount: sum.amount + Math.max(0, amount),
        currency: currency || sum.currency,
      }),
      {amount: 0, currency: 'EUR'},
    );

/** How many more can be chosen. The airline counts only what has been paid. */
export const countPlaces = ({sales, passengers}: Pick<Bound, 'sales' | 'passengers'>, code: string) =>
  Math.max(
    0,
    (findOffer(sales, code)?.availabilityCount ?? 0) -
      passengers.filter(passenger => findChosen(passenger)?.code === code).length,
  );

/** What was chosen before, in the list as the airline keeps it now. Who can't have it any more loses it, and nobody else. */
export const keepChoices = (sales: AvailabilityFlightDTO, chosen: Passengers = []) => {
  const passengers: PassengerProductsDTO[] = [];
  for (const current of sales.passengers ?? []) {
    const before = chosen.find(({passengerNumber}) => passengerNumber === current.passengerNumber);
    const code = before?.products.find(({isSelected}) => isSelected)?.code;
    const option = current.products.find(product => product.code === code);
    const isFree = option?.isEligible && countPlaces({sales, passengers}, option.code) > 0;
    const isKept = option ? option.isBought || option.value === 0 || isFree : !code && !findBought(current);
    const products = current.products.map(product => ({...product, isSelected: product === option}));
    passengers.push(before && isKept ? {...current, products} : current);
  }
  return passengers;
};

type PlacesTexts = {soldOut: string; oneSpot?: string; severalSpots?: string};

/** A warning when not everybody can have one. */
export const getPlacesText = (
  bound: Bound,
  code: string,
  {soldOut, oneSpot = '', severalSpots = ''}: PlacesTexts,
) => {
  const places = countPlaces(bound, code);
  const without = bound.passengers.filter(passenger => !findBought(passenger) && !findChosen(passenger));
  if (!findOffer(bound.sales, code) || places >= without.length) return '';
  if (places === 0) return soldOut;
  return places === 1 ? oneSpot : getKontentAITextWithParameter(severalSpots, {spots: places});
};

export const isToCome = ({flight}: Bound) => !flight.isFlightDeparted;

/** Of the flights on which somebody can still have one. */
export const findLowestPrice = (bounds: readonly Bound[], code: string) =>
  bounds
    .filter(isToCome)
    .map(({sales}) => findOffer(sales, code))
    .flatMap(offer => (offer?.availabilityCount && offer.price) || [])
    .sort((one, other) => one.amount - other.amount)[0];

import type {Price} from '../../src/shopping/wire/money';
import type {ProductCategoryAvailability, SelectedProduct} from '../../src/shopping/wire/products';
import type {SelectedSeat} from '../../src/shopping/wire/seats';
import type {Passenger, ReservedFare, SelectedFlight, Session} from '../../src/shopping/wire/session';
import type {BookedFlight, Booking, Extras} from '../bookings';
import {type FareCode, fares} from '../fares';
import {isEligible} from '../shopping/choices';
import {
  type Category,
  findOffer,
  getAvailableCount,
  getCategory,
  getOfferPrice,
  getPassengerPrice,
  hasProduct,
  isHoldBag,
  OFFERS,
} from '../shopping/products';
import {findSeat} from '../shopping/seats';
import {getChosen, getMoney, type Opened} from '../shopping/sessions';

export const AIRCRAFT = '320';

export const euros = (amount: number): Price => ({currency: 'EUR', amount: Math.round(amount * 100) / 100});

/** What a call asks for by its name in the list of includes. */
const CATEGORY_NAMES: Readonly<Record<string, Category | 'HandLuggage'>> = {
  cabinluggageProducts: 'CabinLuggage',
  handLuggageProducts: 'HandLuggage',
  holdLuggageProducts: 'HoldLuggage',
  loungeProducts: 'Lounge',
};

const FARE_CLASSES: Readonly<Record<FareCode, {fareClass: string; fareCode: string}>> = {
  Tirno: {fareClass: 'X', fareCode: 'XN1'},
  Velko: {fareClass: 'T', fareCode: 'TQ1'},
  Zarik: {fareClass: 'Y', fareCode: 'YF1'},
};

const TAX_SHARE = 0.22;

const describeFare = ({fare}: Booking, {price, carrierCode}: BookedFlight): ReservedFare => {
  const tax = price * TAX_SHARE;
  return {
    ...FARE_CLASSES[fare],
    brandedFare: fare,
    brandedFareDisplayCode: fare === 'Zarik' && carrierCode === 'KF' ? 'ZarikFrance' : fare,
    cabinClass: 'Y',
    baseFare: euros(price + fares[fare] - tax),
    taxFeeTotal: euros(tax),
  };
};

const describePassenger = (
  {type, ...passenger}: Booking['passengers'][number],
  index: number,
): Passenger => ({
  passengerNumber: index + 1,
  passengerType: type,
  ...passenger,
});

const describeSeat = (
  bought: string | undefined,
  chosen: string | undefined,
  index: number,
): SelectedSeat => {
  const seat = findSeat(bought ?? chosen);
  return {
    passengerNumber: index + 1,
    isSeatSelectAllowed: !bought,
    ...(seat && {
      seatReference: seat.reference,
      seatDesignator: seat.reference,
      seatType: seat.type,
      isBought: seat.reference === bought,
      price: euros(seat.price),
    }),
  };
};

/** A member sees the price that everybody else pays too. */
const describeOffer = (
  {world}: Opened,
  {flightId, places}: BookedFlight,
  code: string,
  isInbound: boolean,
) => {
  const count = getAvailableCount(world, flightId, code);
  // A weight without a count vanishes from the choice, also for who has bought it.
  const isHeld = isHoldBag(code) && places.some(place => hasProduct(place, code));
  const originalPrice = findOffer(code)?.originalPrice;
  return {
    code,
    availabilityCount: isHeld ? Math.max(count, 1) : count,
    price: euros(getOfferPrice(code, isInbound)),
    ...(originalPrice && {originalPrice: euros(originalPrice)}),
  };
};

const describeCategory = (
  opened: Opened,
  flight: BookedFlight,
  chosen: Extras[],
  category: Category | 'HandLuggage',
): ProductCategoryAvailability[] => {
  // The small bag under the seat: everybody has it, and nobody buys it.
  if (category === 'HandLuggage') return [{category, products: [], passengers: []}];
  if (category === 'Lounge' && flight.loungeRestriction === 'NotSold') return [];
  const {world, booking} = opened;
  const isInbound = booking.flights.indexOf(flight) > 0;
  const codes = Object.keys(OFFERS[category]);
  const reasonCode = category === 'Lounge' ? flight.loungeRestriction : undefined;
  return [
    {
      category,
      products: codes.map(code => describeOffer(opened, flight, code, isInbound)),
      passengers: booking.passengers.map((passenger, index) => {
        const [held, open] = [flight.places[index]?.products ?? [], chosen[index]?.products ?? []];
        const isReplaced = open.some(isHoldBag);
        return {
          passengerNumber: index + 1,
          firstName: passenger.firstName,
          lastName: passenger.lastName,
          products: codes.map(code => ({
            code,
            isSelected: open.includes(code) || (held.includes(code) && !(isHoldBag(code) && isReplaced)),
            // Left out of what is not bought: the app counts only that as newly chosen.
            ...(held.includes(code) && {isBought: true}),
            isEligible: isEligible(world, flight, index, code),
            ...(reasonCode && {reasonCode}),
            price: euros(getPassengerPrice(code, isInbound, passenger)),
          })),
        };
      }),
    },
  ];
};

const describeFlight = (opened: Opened, flight: BookedFlight, include: readonly string[]): SelectedFlight => {
  const {flightId, duration} = flight;
  const chosen = getChosen(opened, flight);
  const categories = include.flatMap(name => CATEGORY_NAMES[name] ?? []);
  const [hours, minutes] = [Math.floor(duration / 60), duration % 60].map(part =>
    String(part).padStart(2, '0'),
  );
  return {
    flightId,
    carrierCode: flight.carrierCode,
    flightNumber: flight.flightNumber,
    departureAirportCode: flight.departureAirportCode,
    arrivalAirportCode: flight.arrivalAirportCode,
    scheduledTimeDeparture: flight.scheduledTimeDeparture,
    scheduledTimeArrival: flight.scheduledTimeArrival,
    flightDuration: `${hours}:${minutes}`,
    aircraftType: AIRCRAFT,
    reservedFare: describeFare(opened.booking, flight),
    ...(include.includes('seats') && {
      seats: flight.places.map(({seat}, index) => describeSeat(seat, chosen[index]?.seat, index)),
    }),
    ...(categories.length > 0 && {
      productAvailability: categories.flatMap(category => describeCategory(opened, flight, chosen, category)),
    }),
  };
};

/** One line for each product on each flight that somebody has or has chosen. */
const describeProducts = (opened: Opened): SelectedProduct[] =>
  opened.booking.flights.flatMap(flight => {
    const chosen = getChosen(opened, flight);
    const codes = new Set([...flight.places, ...chosen].flatMap(({products}) => products));
    return Array.from(codes, code => ({
      code,
      category: getCategory(code),
      flightId: flight.flightId,
      passengers: flight.places.flatMap(({products}, index) => {
        const isBought = products.includes(code);
        const isSelected = isBought || Boolean(chosen[index]?.products.includes(code));
        return isSelected ? [{passengerNumber: index + 1, isSelected, isBought}] : [];
      }),
    }));
  });

/** The session with what the list of includes names. Its names and its flights are there in any case. */
export const describeSession = (opened: Opened, include: readonly string[]): Session => {
  const {session, booking} = opened;
  return {
    sessionId: session.id,
    bookingReference: booking.reference,
    displayBookingReference: booking.reference,
    flights: booking.flights.map(flight => describeFlight(opened, flight, include)),
    ...(include.includes('passengers') && {passengers: booking.passengers.map(describePassenger)}),
    ...(include.includes('products') && {products: describeProducts(opened)}),
    ...(include.includes('financialSummary') && {
      financialSummary: {
        currency: 'EUR',
        ...getMoney(opened),
        incompletePayments: booking.incompletePayments,
      },
    }),
  };
};

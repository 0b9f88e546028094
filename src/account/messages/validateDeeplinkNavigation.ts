import type {CheckInFlightDTO} from '../../checkin/checkInSlice';
import {PageDirectionEnum, ProductCategoryEnum} from '../../common/enums';
import {
  getHighestProductCodeByValue,
  isAnyPassengerEligibleForProduct,
} from '../../shopping/shared/productAvailability';
import type {SelectedFlightDTO, SessionDTO} from '../../shopping/shoppingSlice';
import {DeeplinkFallbackReason, OfferCategory} from './deeplink';

type CheckInFlight = Pick<
  CheckInFlightDTO,
  'flightId' | 'isCheckInOpen' | 'checkInClosedTime' | 'passengers'
>;
type CheckInFlights = readonly CheckInFlight[];
type Session = Pick<SessionDTO, 'outboundFlight' | 'inboundFlight'> &
  Partial<Pick<SessionDTO, 'isOutstandingPaymentExist' | 'isPendingPaymentExist'>>;

type DeeplinkValidation = {
  shouldNavigateToProductScreen: boolean;
  tabToSelect?: PageDirectionEnum;
  /** Exactly when the page of the offer does not open. */
  fallbackReason?: DeeplinkFallbackReason;
};

const {CabinLuggage, HandLuggage, HoldLuggage} = ProductCategoryEnum;
const {
  API_FAILURE,
  CHECK_IN_CLOSED,
  CHECK_IN_OPENED,
  INVALID_OFFER_CATEGORY,
  PASSENGERS_NOT_ELIGIBLE,
  PRODUCT_ALREADY_PURCHASED,
  PRODUCT_NOT_AVAILABLE,
} = DeeplinkFallbackReason;

const findFlight = (flights: CheckInFlights, flightId: string) =>
  flights.find(flight => flight.flightId === flightId);

export const getTabToSelect = ({outboundFlight, inboundFlight}: Session, flightId: string) => {
  if (outboundFlight?.flightId === flightId) return PageDirectionEnum.Outbound;
  return inboundFlight?.flightId === flightId ? PageDirectionEnum.Inbound : undefined;
};

const getFlightData = (session: Session, flightId: string) =>
  [session.outboundFlight, session.inboundFlight].find(flight => flight?.flightId === flightId);

/** A flight that the check-in does not know is closed, too. */
export const isFlightCheckInClosed = (flights: CheckInFlights, flightId: string, now = Date.now()) => {
  const flight = findFlight(flights, flightId);
  if (!flight) return true;
  const {passengers, checkInClosedTime} = flight;
  if (passengers?.every(({checkInStatus}) => checkInStatus === 'CheckedIn')) return true;
  return Boolean(checkInClosedTime) && Date.parse(checkInClosedTime) < now;
};

/** Whoever has a lighter bag may still take a heavier one. */
const hasEverybodyHeaviestBag = ({productAvailability}: SelectedFlightDTO) => {
  const sales = productAvailability?.find(({category}) => category === HoldLuggage);
  const heaviest = getHighestProductCodeByValue(sales);
  return (
    heaviest !== undefined &&
    (sales?.passengers ?? []).every(
      ({products}) => products.find(({code}) => code === heaviest)?.isBought === true,
    )
  );
};

const canEverybodyHaveCabinBag = ({productAvailability}: SelectedFlightDTO) =>
  productAvailability
    ?.find(({category}) => category === CabinLuggage || category === HandLuggage)
    ?.passengers?.every(({products}) => products.some(({isEligible}) => isEligible)) ?? false;

const isEverythingBought = (entries: {passengerBoughtProduct?: {isBought?: boolean}}[] = []) =>
  entries.length > 0 && entries.every(({passengerBoughtProduct}) => passengerBoughtProduct?.isBought);

/** Why an offer cannot be served on a flight, if so. */
const OBSTACLES: Record<
  OfferCategory,
  (flight: SelectedFlightDTO | undefined, isCheckInOpen: boolean) => DeeplinkFallbackReason | undefined
> = {
  [OfferCategory.HOLD_LUGGAGE]: flight => {
    if (!flight || !isAnyPassengerEligibleForProduct(flight.productAvailability, HoldLuggage))
      return PASSENGERS_NOT_ELIGIBLE;
    return hasEverybodyHeaviestBag(flight) ? PRODUCT_ALREADY_PURCHASED : undefined;
  },
  [OfferCategory.CABIN_LUGGAGE]: flight => {
    if (!flight || !canEverybodyHaveCabinBag(flight)) return PASSENGERS_NOT_ELIGIBLE;
    if (isEverythingBought(flight.products?.[CabinLuggage])) return PRODUCT_ALREADY_PURCHASED;
    return flight.cabinLuggageAvailabilityCount ? undefined : PRODUCT_NOT_AVAILABLE;
  },
  [OfferCategory.SEAT_SELECTION]: (flight, isCheckInOpen) => {
    if (isCheckInOpen) return CHECK_IN_OPENED;
    if (!flight?.seats.every(({isSeatSelectAllowed}) => isSeatSelectAllowed)) return PASSENGERS_NOT_ELIGIBLE;
    return isEverythingBought(flight.seats) ? PRODUCT_ALREADY_PURCHASED : undefined;
  },
};

const fallBack = (
  fallbackReason: DeeplinkFallbackReason,
  tabToSelect?: PageDirectionEnum,
): DeeplinkValidation => ({shouldNavigateToProductScreen: false, tabToSelect, fallbackReason});

/** Whether what a message offers for a flight can still be had. */
export const validateDeeplinkNavigation = (
  category: string,
  session: Session | undefined,
  checkInFlights: CheckInFlights | undefined,
  flightId: string,
): DeeplinkValidation => {
  if (!session || !checkInFlights) return fallBack(API_FAILURE);
  if (isFlightCheckInClosed(checkInFlights, flightId)) return fallBack(CHECK_IN_CLOSED);
  if (!Object.hasOwn(OBSTACLES, category)) return fallBack(INVALID_OFFER_CATEGORY);
  const tabToSelect = getTabToSelect(session, flightId);
  // What the booking owes would be asked for with it.
  if (session.isOutstandingPaymentExist || session.isPendingPaymentExist)
    return fallBack(PRODUCT_NOT_AVAILABLE, tabToSelect);
  const obstacle = OBSTACLES[category as OfferCategory](
    getFlightData(session, flightId),
    findFlight(checkInFlights, flightId)?.isCheckInOpen === true,
  );
  return obstacle ? fallBack(obstacle, tabToSelect) : {shouldNavigateToProductScreen: true, tabToSelect};
};

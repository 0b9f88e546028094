import type {CheckInFlightDTO} from '../../checkin/checkInSlice';
import {BOUND_TYPE, ProductCategoryEnum, ProductCodeEnum} from '../../common/enums';
import {
  getAvailabilityCount,
  hasEligibleOrBoughtPassenger,
  hasEligiblePassengerAmongNotBought,
  isAnyPassengerEligibleForProduct,
  isBoughtForAllPassengers,
} from '../../shopping/shared/productAvailability';
import type {SelectedFlightDTO, SessionDTO} from '../../shopping/shoppingSlice';
import {isCheckInClosed} from './checkInCard';

type Session = Partial<SessionDTO>;

export const getFlightOfBound = ({outboundFlight, inboundFlight}: Session, bound: BOUND_TYPE) =>
  bound === BOUND_TYPE.INBOUND ? inboundFlight : outboundFlight;

export const isPaymentDue = ({isOutstandingPaymentExist, isPendingPaymentExist}: Session) =>
  Boolean(isOutstandingPaymentExist || isPendingPaymentExist);

const countCheckedIn = (flight?: CheckInFlightDTO) =>
  (flight?.passengers ?? []).filter(({checkInStatus}) => checkInStatus === 'CheckedIn').length;

/** Nothing can be added any more: the check-in is over, or everybody has done it. */
export const isTooLateForAddOns = (flight?: CheckInFlightDTO) => {
  const checkedIn = countCheckedIn(flight);
  return (checkedIn > 0 && checkedIn === flight?.passengers.length) || isCheckInClosed(flight);
};

const isAnythingSold = (session: Session, flight: SelectedFlightDTO, checkInFlight?: CheckInFlightDTO) =>
  !flight.isFlightDeparted &&
  !isPaymentDue(session) &&
  !isCheckInClosed(checkInFlight) &&
  countCheckedIn(checkInFlight) !== (session.passengers ?? []).length;

/** With this fare the lounge is part of the ticket, where there is one. */
const FARE_WITH_LOUNGE = 'Zarik';

const {CabinLuggage, HoldLuggage, Lounge} = ProductCategoryEnum;

/** For each kind of add-on whether it has a button for this flight, and whether the button says that nothing is left. */
export const getSales = (
  session: Session,
  flight: SelectedFlightDTO,
  checkInFlight?: CheckInFlightDTO,
  isLoungeSold = true,
) => {
  const {productAvailability, products, seats, cabinLuggageAvailabilityCount, reservedFare} = flight;
  const isSold = isAnythingSold(session, flight, checkInFlight);

  const lounge = productAvailability?.find(({category}) => category === Lounge);
  const isLoungeOpen = hasEligibleOrBoughtPassenger(lounge, ProductCodeEnum.Lounge);
  const loungeCount = getAvailabilityCount(lounge);
  const isLoungeWanted = isSold && isLoungeOpen && !isBoughtForAllPassengers(lounge, ProductCodeEnum.Lounge);
  const hasAnybodyLounge = (lounge?.passengers ?? []).some(passenger =>
    passenger.products.some(({code, isBought}) => code === ProductCodeEnum.Lounge && isBought),
  );
  const isLoungeSoldOut = isLoungeWanted && loungeCount === 0 && !hasAnybodyLounge;

  return {
    seats: {hasButton: isSold && seats.some(({isSeatSelectAllowed}) => isSeatSelectAllowed !== false)},
    cabinLuggage: {
      hasButton:
        isSold &&
        isAnyPassengerEligibleForProduct(productAvailability, CabinLuggage) &&
        !products?.CabinLuggage?.every(({passengerBoughtProduct}) => passengerBoughtProduct?.isBought),
      isSoldOut: cabinLuggageAvailabilityCount === 0,
    },
    holdLuggage: {
      hasButton: isSold && isAnyPassengerEligibleForProduct(productAvailability, HoldLuggage),
    },
    lounge: {
      isShown: isLoungeSold && (isLoungeOpen || reservedFare.brandedFare === FARE_WITH_LOUNGE),
      isOpen: isLoungeOpen,
      hasButton:
        isLoungeSoldOut ||
        (isLoungeWanted &&
          loungeCount > 0 &&
          hasEligiblePassengerAmongNotBought(lounge, ProductCodeEnum.Lounge)),
      isSoldOut: isLoungeSoldOut,
    },
  };
};

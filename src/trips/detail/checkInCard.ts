import type {CheckInFlightDTO, CheckInListState} from '../../checkin/checkInSlice';
import {DEFAULT_NOT_AVAILABLE, getTime, isGivenDatePast} from '../../common/dates';
import {IconsCatalog} from '../../common/IconsCatalog';
import {getKontentAITextWithParameter} from '../../content/elements/contentTexts';
import type {BookingDetailDTO} from '../../content/pages/bookingDetail';
import type {SelectedFlightDTO} from '../../shopping/shoppingSlice';
import {InfoTextBadgeType} from '../../ui/controls/texts/useInfoTextBadge';

/** The flight as the check-in knows it: what is on its way comes before what can be checked in for. */
export const findCheckInFlight = (
  {flightActiveData, checkInOpenData, upcomingData}: CheckInListState,
  bookingReference: string | undefined,
  flight: SelectedFlightDTO | undefined,
) =>
  [...flightActiveData, ...checkInOpenData, ...upcomingData].find(
    ({bookingReference: reference, flightId}) =>
      reference === bookingReference && flightId === flight?.flightId,
  );

export const isCheckInClosed = (flight?: Pick<CheckInFlightDTO, 'checkInClosedTime'>) =>
  Boolean(flight?.checkInClosedTime) && isGivenDatePast(flight?.checkInClosedTime ?? '');

const readPassengers = ({passengers}: CheckInFlightDTO) => ({
  checkedIn: passengers.filter(({checkInStatus}) => checkInStatus === 'CheckedIn').length,
  total: passengers.length,
  /** One is there, or will be after the check-in. */
  hasPass: passengers.some(
    ({checkInStatus, boardingpassAvailability}) =>
      boardingpassAvailability === 'Available' ||
      (checkInStatus === 'Allowed' && boardingpassAvailability === 'NotAvailable'),
  ),
});

const isClosed = (flight: CheckInFlightDTO) => !flight.isCheckInOpen && isCheckInClosed(flight);

const getOpeningText = (flight: CheckInFlightDTO, {mainSection, checkInDto: {badge}}: BookingDetailDTO) => {
  const {checkInOpenDate: numberOfDays, checkInOpenTime} = flight;
  if (numberOfDays === 0)
    return getKontentAITextWithParameter(badge.checkInOpenAtTime, {time: getTime(checkInOpenTime)});
  if (numberOfDays === 1) return badge.checkInWillOpenTomorrow;
  return getKontentAITextWithParameter(mainSection.checkInOpenInDays, {numberOfDays});
};

/** Where a flight stands on the way to the aircraft, in a few words. */
export const getCheckInBadge = (flight: CheckInFlightDTO, texts: BookingDetailDTO) => {
  const {checkedIn, total} = readPassengers(flight);
  const isDue = flight.isCheckInOpen || isClosed(flight);
  // A check-in that is late has no day to open on.
  if (!isDue && flight.checkInOpenDate !== DEFAULT_NOT_AVAILABLE)
    return {text: getOpeningText(flight, texts), type: InfoTextBadgeType.INFORMATION};
  const text = getKontentAITextWithParameter(texts.mainSection.numberOfPassengersCheckedIn, {
    numberOfPeopleCheckedIn: checkedIn,
    totalNumberOfPeople: total,
  });
  if (isDue && checkedIn === total)
    return {text, type: InfoTextBadgeType.SUCCESS, iconName: IconsCatalog.CheckmarkCircular};
  return {text, type: isClosed(flight) ? InfoTextBadgeType.ALERT : InfoTextBadgeType.INFORMATION};
};

type CheckInButtons = {
  primary?: 'checkIn' | 'boardingPass' | 'closed';
  /** Beside the primary one. */
  hasPassButton?: boolean;
};

/** What can be done with a flight now. Nobody checks in before everything is paid. */
export const getCheckInButtons = (flight: CheckInFlightDTO, isPaymentDue: boolean): CheckInButtons => {
  const {checkedIn, total, hasPass} = readPassengers(flight);
  if (isClosed(flight)) {
    if (checkedIn === 0) return {primary: 'closed'};
    if (checkedIn === total) return {primary: 'boardingPass'};
    return hasPass ? {primary: 'closed', hasPassButton: true} : {};
  }
  if (flight.isCheckInOpen && checkedIn === total) return hasPass ? {primary: 'boardingPass'} : {};
  return {
    primary: flight.isCheckInOpen && !isPaymentDue ? 'checkIn' : undefined,
    hasPassButton: checkedIn > 0 && hasPass,
  };
};

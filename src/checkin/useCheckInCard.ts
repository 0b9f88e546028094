import {DEFAULT_NOT_AVAILABLE, getTime, isGivenDatePast} from '../common/dates';
import {EMPTY_STRING} from '../common/general';
import {getKontentAITextWithParameter} from '../content/elements/contentTexts';
import type {CheckInPageDTO} from '../content/pages/checkIn';
import {InfoTextBadgeType} from '../ui/controls/texts/useInfoTextBadge';
import type {CheckInPassenger} from './checkInApi';
import type {CheckInFlightDTO} from './convertCheckInFlights';

type Card = Pick<
  CheckInFlightDTO,
  'isCheckInOpen' | 'checkInOpenDate' | 'checkInOpenTime' | 'checkInClosedTime' | 'passengers'
>;

const describeOpening = (
  {checkInOpenDate: days, checkInOpenTime}: Card,
  badge: CheckInPageDTO['badge'],
): string => {
  if (days === DEFAULT_NOT_AVAILABLE) return badge.checkInClosed;
  if (days === 0)
    return getKontentAITextWithParameter(badge.checkInOpenAtTime, {time: getTime(checkInOpenTime)});
  if (days === 1) return badge.checkInWillOpenTomorrow;
  return getKontentAITextWithParameter(badge.checkInOpenInDays, {numberOfDays: days});
};

/** The second kind gets a pass as soon as somebody asks for it. */
const hasPass = ({checkInStatus, boardingpassAvailability}: CheckInPassenger) =>
  boardingpassAvailability === 'Available' ||
  (checkInStatus === 'Allowed' && boardingpassAvailability === 'NotAvailable');

/** What the card of a flight says of its check-in, and what can be done there. */
export const useCheckInCard = (flight: Card, {badge}: CheckInPageDTO) => {
  const {isCheckInOpen, checkInOpenDate, checkInClosedTime, passengers} = flight;
  const checkedIn = passengers.filter(({checkInStatus}) => checkInStatus === 'CheckedIn').length;
  const isAllPassengerCheckedIn = checkedIn > 0 && checkedIn === passengers.length;
  if (isCheckInOpen === undefined)
    return {
      badgeText: EMPTY_STRING,
      badgeType: InfoTextBadgeType.NEUTRAL,
      isBoardingPassCardVisible: false,
      isAllPassengerCheckedIn: false,
    };
  const isDue = isCheckInOpen || checkInOpenDate === DEFAULT_NOT_AVAILABLE;
  // One that is late has no day to open on, and has not closed either. Who is boarding need not hear that it has.
  const isClosed = !isCheckInOpen && isDue && isGivenDatePast(checkInClosedTime) && !isAllPassengerCheckedIn;
  const count = {numberOfPeopleCheckedIn: checkedIn, totalNumberOfPeople: passengers.length};
  return {
    badgeText:
      isDue && !isClosed
        ? getKontentAITextWithParameter(badge.passengersCheckedIn, count)
        : describeOpening(flight, badge),
    badgeType: isClosed ? InfoTextBadgeType.ALERT : InfoTextBadgeType.INFORMATION,
    isBoardingPassCardVisible: checkedIn > 0 && passengers.some(hasPass),
    isAllPassengerCheckedIn,
  };
};

/*
 * Feeds flights to the function that describes a check-in card and compares the badge and the
 * flags that come back. The first table keeps check-in open and varies the passengers; the second
 * varies the opening day, the closing time and who is in. It is called directly, without a
 * renderer.
 */
import {INITIAL_CHECK_IN_DTO} from '../content/pages/checkIn';
import {InfoTextBadgeType} from '../ui/controls/texts/useInfoTextBadge';
import type {CheckInPassenger} from './checkInApi';
import {useCheckInCard as describeCard} from './useCheckInCard';

/**
 * Short templates, so that an expected text shows both the branch that was taken and the numbers
 * filled in.
 */
const texts = {
  ...INITIAL_CHECK_IN_DTO,
  badge: {
    passengersCheckedIn: '{{numberOfPeopleCheckedIn}} of {{totalNumberOfPeople}}',
    checkInClosed: 'closed',
    checkInOpenAtTime: 'at {{time}}',
    checkInWillOpenTomorrow: 'tomorrow',
    checkInOpenInDays: 'in {{numberOfDays}}',
  },
};
const {INFORMATION, ALERT, NEUTRAL} = InfoTextBadgeType;

const inWith = (boardingpassAvailability: CheckInPassenger['boardingpassAvailability']) =>
  ({passengerNumber: 1, checkInStatus: 'CheckedIn', boardingpassAvailability}) as const;
/**
 * Not in yet, but counted as someone who can have a pass: "Allowed" together with "NotAvailable".
 */
const out = {passengerNumber: 2, checkInStatus: 'Allowed', boardingpassAvailability: 'NotAvailable'} as const;
/**
 * "Restricted" fails both conditions for a pass.
 */
const held = {...out, boardingpassAvailability: 'Restricted'} as const;

// The card needs somebody who is in and somebody with a pass, who may be two different people. In
// the third case passenger 1 is in without a pass, and passenger 2 provides it.
test.each([
  {name: 'nobody is in', passengers: [out, out], badge: '0 of 2', hasPass: false, isAll: false},
  {name: 'some are in', passengers: [inWith('Available'), out], badge: '1 of 2', hasPass: true, isAll: false},
  {
    name: 'one is in and gets a pass later',
    passengers: [inWith('None'), out],
    badge: '1 of 2',
    hasPass: true,
    isAll: false,
  },
  {
    name: 'no pass can be had',
    passengers: [inWith('None'), held],
    badge: '1 of 2',
    hasPass: false,
    isAll: false,
  },
  {name: 'all are in', passengers: [inWith('Available')], badge: '1 of 1', hasPass: true, isAll: true},
  {
    name: 'all are in without a pass',
    passengers: [inWith('None')],
    badge: '1 of 1',
    hasPass: false,
    isAll: true,
  },
])('while check-in is open and $name', ({passengers, badge, hasPass, isAll}) => {
  const flight = {
    isCheckInOpen: true,
    checkInOpenDate: -1,
    checkInOpenTime: '',
    checkInClosedTime: '',
    passengers,
  };
  expect(describeCard(flight, texts)).toEqual({
    badgeText: badge,
    badgeType: INFORMATION,
    isBoardingPassCardVisible: hasPass,
    isAllPassengerCheckedIn: isAll,
  });
});

// Day -1 stands for no day to open on. It reads "closed" only if the closing time is past and not
// everybody is in, so the second and third rows show the count instead.
test.each([
  {isCheckInOpen: false, days: -1, badgeText: 'closed', badgeType: ALERT},
  {
    isCheckInOpen: false,
    days: -1,
    passengers: [inWith('Available')],
    badgeText: '1 of 1',
    badgeType: INFORMATION,
  },
  {
    isCheckInOpen: false,
    days: -1,
    closes: '2126-06-10T06:30:00Z',
    badgeText: '0 of 1',
    badgeType: INFORMATION,
  },
  {isCheckInOpen: false, days: 0, badgeText: 'at 06:30', badgeType: INFORMATION},
  {isCheckInOpen: false, days: 1, badgeText: 'tomorrow', badgeType: INFORMATION},
  {isCheckInOpen: false, days: 12, badgeText: 'in 12', badgeType: INFORMATION},
  {isCheckInOpen: undefined, days: 0, badgeText: '', badgeType: NEUTRAL},
])(
  'a check-in that opens in $days days reads "$badgeText"',
  ({
    isCheckInOpen,
    days,
    closes: checkInClosedTime = '2026-06-12T06:30:00Z',
    passengers = [out],
    ...expected
  }) => {
    // The badge must say 06:30, as written here; converted to UTC it would be 16:30.
    const checkInOpenTime = '2026-06-10T06:30:00-10:00';
    const flight = {
      isCheckInOpen,
      checkInOpenDate: days,
      checkInOpenTime,
      checkInClosedTime,
      passengers,
    };
    expect(describeCard(flight, texts)).toMatchObject(expected);
  },
);

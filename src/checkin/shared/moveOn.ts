export type Timetable = {
  isCheckInOpen?: boolean;
  checkInOpenTime?: string;
  checkInClosedTime?: string;
  flightActiveUntil?: string;
};

/**
 * A flight as it stands some time after the airline told of it; nothing when it is over. Without a network nobody
 * says it anew, but its timetable does: the check-in has opened or closed since.
 */
export const moveOn = <Flight extends Timetable>(
  flight: Flight,
  toldAt: number,
  now = Date.now(),
): Flight | undefined => {
  const isSince = (time = '') => toldAt < Date.parse(time) && Date.parse(time) <= now;
  if (isSince(flight.flightActiveUntil)) return undefined;
  if (isSince(flight.checkInClosedTime)) return {...flight, isCheckInOpen: false};
  return isSince(flight.checkInOpenTime) ? {...flight, isCheckInOpen: true} : flight;
};

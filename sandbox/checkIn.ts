import {type BookedFlight, type Booking, createPlace} from './bookings';
import {cabin, getTakenSeats} from './shopping/seats';
import {now, type World} from './world';

export const isCheckInOpen = (world: World, flight: BookedFlight) => {
  const {checkInOpenTime, checkInClosedTime, isCheckInHeld} = flight;
  if (!checkInOpenTime || !checkInClosedTime || isCheckInHeld) return false;
  return now(world) >= Date.parse(checkInOpenTime) && now(world) < Date.parse(checkInClosedTime);
};

/** What is left at the back of the cabin costs nothing. */
const giveSeat = (world: World, {flightId}: BookedFlight) => {
  const taken = getTakenSeats(world, flightId);
  return cabin.findLast(({reference}) => !taken.has(reference))?.reference;
};

/** The web check-in is done: everybody named has a seat and a boarding pass. False when it isn't open. */
export const finishCheckIn = (
  world: World,
  {flights}: Booking,
  flightId: string,
  passengerNumbers: readonly number[],
) => {
  const flight = flights.find(flight => flight.flightId === flightId);
  if (!flight || !isCheckInOpen(world, flight)) return false;
  for (const number of passengerNumbers) {
    const place = flight.places[number - 1];
    if (place?.checkInStatus === 'Allowed')
      flight.places[number - 1] = createPlace({...place, seat: place.seat ?? giveSeat(world, flight)}, true);
  }
  return true;
};

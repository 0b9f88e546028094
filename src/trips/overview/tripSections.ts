import {findRoute, type RouteDetailsMap} from '../../content/pages/routeDetails';
import type {TripDTO} from '../shared/convertMyTrips';

export type TripSection = {title: string; data: TripDTO[]; index: number};

/** One section for each title, wherever its trips stand in the list. */
export const getTripSections = (
  trips: readonly TripDTO[],
  getTitle: (trip: TripDTO) => string,
): TripSection[] => {
  const sections = new Map<string, TripDTO[]>();
  for (const trip of trips) {
    const title = getTitle(trip);
    const section = sections.get(title);
    if (section) section.push(trip);
    else sections.set(title, [trip]);
  }
  return Array.from(sections, ([title, data], index) => ({title, data, index}));
};

/** Of where the trip leads, or of where it comes back from when there is no other. */
export const getTripImage = ({flights}: TripDTO, routeDetails: RouteDetailsMap) =>
  flights
    .slice(0, 2)
    .map(flight => findRoute(flight, routeDetails)?.imageUrl)
    .find(Boolean) ?? '';

export const getTripKey = ({bookingReference, flights}: TripDTO) =>
  `${bookingReference} ${flights[0]?.flightId}`;

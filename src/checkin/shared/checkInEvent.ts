import {analyticsEvents} from '../../analytics/useAnalyticsEvents';
import {
  convertISODateToSpecificFormatWithoutOffset,
  DEFAULT_ANALYTICS_DATE_FORMAT,
  TIME_FORMAT,
} from '../../common/dates';
import type {CheckInEventPayload} from '../../core/navigation/RootParamList';
import type {CheckInFlightDTO} from '../convertCheckInFlights';

/** What analytics hears of a flight once somebody has checked in for it, by the clock of the phone. */
export const createCheckInEventPayload = (flight: CheckInFlightDTO): CheckInEventPayload => {
  const write = (pattern: string) =>
    convertISODateToSpecificFormatWithoutOffset(flight.scheduledTimeDeparture, undefined, pattern);
  return {
    arrivalCode: flight.arrivalAirportName || flight.arrivalStationCode,
    departureCode: flight.departureAirportName || flight.departureStationCode,
    flightDate: write(DEFAULT_ANALYTICS_DATE_FORMAT),
    flightLabel: flight.carrierCode,
    flightNumber: String(flight.flightNumber),
    flighttime: write(TIME_FORMAT),
  };
};

export const reportCheckIn = (flight?: CheckInEventPayload) =>
  analyticsEvents.checkInEvent(
    flight?.arrivalCode,
    flight?.departureCode,
    flight?.flightDate,
    flight?.flightLabel,
    flight?.flightNumber,
    flight?.flighttime,
  );

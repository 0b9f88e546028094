import {contentRecord, linked, required, text} from '../elements/contentRecord';
import {pageOperation} from './contentOperation';

export const upcomingFlight = contentRecord({
  title: text('upcoming_flight_title'),
  buttons: contentRecord({
    checkIn: required(linked('upcoming_flight_check_in_button', text('text'))),
    boardingPass: required(linked('upcoming_flight_boarding_pass_button', text('text'))),
    manageBooking: required(linked('upcoming_flight_manage_booking_button', text('text'))),
  }),
  ancillaries: contentRecord({title: text('upcoming_flight_ancillaries_title')}),
  accessibility: contentRecord({
    flightDetailsLabel: text('upcoming_flight_details_label'),
    buttonHint: text('upcoming_flight_button_hint'),
  }),
});
export const INITIAL_UPCOMING_FLIGHT_DTO = upcomingFlight.initial;
export const getUpcomingFlightData = pageOperation(
  'getUpcomingFlightData',
  'upcomingFlightKontentAIRepository',
  upcomingFlight,
);

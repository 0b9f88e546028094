import {EMPTY_STRING} from '../../common/general';
import {
  constant,
  contentRecord,
  converted,
  extended,
  image,
  linked,
  required,
  text,
} from '../elements/contentRecord';
import {
  asStateBanner,
  DIALOG_IMAGE_SIZE,
  generalDialog,
  lastSearchedFlight,
  pnrLogin,
} from '../elements/generalItems';
import {pageWithNewsOperation, withoutNews} from './contentOperation';

const noUpcomingTrips = required(linked('booking_overview_no_upcoming_trips_dialog', generalDialog));
const noPastTrips = required(linked('booking_overview_no_past_trips_dialog', generalDialog));
const failedToLoad = required(linked('booking_overview_failed_to_load_dialog', generalDialog));
const login = required(linked('booking_overview_login_dialog', generalDialog));
const signedInImage = required(image('booking_overview_logged_in_image', DIALOG_IMAGE_SIZE));
const signedOutImage = required(image('booking_overview_not_logged_in_image', DIALOG_IMAGE_SIZE));

const oneButton = {firstButtonLabel: 'primaryButtonText'} as const;

export const bookingOverview = contentRecord({
  title: text('booking_overview_title'),
  yourBooking: text('booking_overview_your_booking_label'),
  loading: text('booking_overview_loading_label'),
  bookingReference: text('booking_overview_booking_reference'),
  freeChangeAvailable: text('booking_overview_free_change_badge_text'),
  tabLabels: contentRecord({
    upcoming: text('booking_overview_upcoming_flights_tab'),
    past: text('booking_overview_past_flights_tab'),
  }),
  dialogs: contentRecord({noUpcomingTrips, noPastTrips, failedToLoad, login}),
  searchBooking: required(linked('booking_overview_pnr_login', pnrLogin)),
  lastSearchedFlight: required(linked('booking_overview_last_searched_flight', lastSearchedFlight)),
  missingBookingText: text('booking_overview_missing_a_booking_text'),
  dateNotations: contentRecord({
    outboundToday: text('booking_overview_outbound_today'),
    outboundTomorrow: text('booking_overview_outbound_tomorrow'),
    outboundWithValue: text('booking_overview_outbound_dates'),
    inboundToday: text('booking_overview_inbound_today'),
    inboundTomorrow: text('booking_overview_inbound_tomorrow'),
    inboundWithValue: text('booking_overview_inbound_days'),
    active: text('booking_overview_active'),
  }),
  missingBookingStateBanner: contentRecord({
    title: constant(EMPTY_STRING),
    desc: text('booking_overview_missing_a_booking_text'),
    firstButtonLabel: constant(EMPTY_STRING),
    secondButtonLabel: converted(noUpcomingTrips, EMPTY_STRING, ({primaryButtonText}) => primaryButtonText),
  }),
  failedToLoadStateBanner: asStateBanner(failedToLoad),
  logInStateBanner: extended(asStateBanner(login), {image: signedOutImage}),
  noUpcomingTripsStateBanner: extended(asStateBanner(noUpcomingTrips, oneButton), {image: signedInImage}),
  noPastTripsStateBanner: extended(asStateBanner(noPastTrips, oneButton), {image: signedInImage}),
  searchMoreFlightsStateBanner: asStateBanner(
    linked(
      'booking_overview_last_searched_flight',
      linked('flight_last_searched_more_flights_dialog', generalDialog),
    ),
  ),
});
export const INITIAL_BOOKING_OVERVIEW_DTO = withoutNews(bookingOverview);
export type BookingOverviewDTO = typeof INITIAL_BOOKING_OVERVIEW_DTO;
export const getBookingOverviewData = pageWithNewsOperation(
  'getBookingOverviewData',
  'bookingOverviewKontentAIRepository',
  bookingOverview,
  'my_trips',
);

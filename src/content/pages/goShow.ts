import type {KontentAIContentItem} from '../access/contentItem';
import {codenamesOf, projectModel} from '../access/projectModel';
import {askForElements} from '../access/singleQuestion';
import {type Content, contentRecord, image, linked, text} from '../elements/contentRecord';
import {DIALOG_IMAGE_SIZE, generalDialog, generalTextLink} from '../elements/generalItems';
import {contentOperation} from './contentOperation';
import {generalButtons} from './generalLabels';

// The texts come from several items of the editors: a record for each.

export const changeFlightPage = contentRecord({
  freeChangeBanner: contentRecord({
    title: text('free_change_info_title'),
    description: text('free_change_info_text'),
    button: linked('free_change_info_button', generalTextLink),
  }),
  flightToBeChanged: contentRecord({
    title: text('select_flight_title'),
    selectYourFlight: text('change_flight_select_your_flight'),
    noOtherFlightAvailableThatDay: text('change_flight_no_flights_available_that_day'),
  }),
  freeFlightist: contentRecord({
    title: text('select_flight_title'),
    yourCurrentFlight: text('your_current_flight'),
    selectNewFlight: text('select_new_flight'),
    /** By the reason that the backend gives. */
    unavailabilityReasonMessages: contentRecord({
      InboundBeforeOutbound: text('inbound_before_outbound_message'),
      OutboundAfterInbound: text('outbound_after_inbound_message'),
      TooCloseToDeparture: text('too_close_to_departure_message'),
      TooCloseToInbound: text('too_close_to_inbound_message'),
      TooCloseToOutbound: text('too_close_to_outbound_message'),
      SSRUnavailable: text('ssr_unavailable_message'),
      Unavailable: text('currently_not_available_for_flight_change'),
    }),
    flightChangeNotice: text('change_flight_flight_change_notice'),
    changeFlightAppliedToAllPassengers: text('confirm_dialog_message'),
    automaticallyUncheckedMessage: text('change_flight_automatically_unchecked_message'),
    confirmChange: text('confirm_change'),
  }),
  errors: contentRecord({
    failedToLoad: linked('change_flight_labels_failed_to_load_dialog', generalDialog),
    somethingWentWrong: linked('change_flight_labels_something_went_wrong_dialog', generalDialog),
  }),
  successScreen: contentRecord({
    title: text('change_flight_successful_title'),
    subtitle: text('change_flight_successful_subtitle'),
  }),
  accessibility: contentRecord({
    currentFlightCard: text('change_flight_labels_current_flight_card_accessibility'),
    selectableFlightsTitle: text('change_flight_labels_selectable_flights_title_accessibility'),
    selectableFlightCard: text('change_flight_labels_selectable_flight_card_accessibility'),
  }),
});

const departureToDestination = text('departure_to_destination_label');

export const changeFlightLabels = contentRecord({
  flightToBeChanged: contentRecord({
    outboundFlight: text('booking_labels_outbound_flight'),
    inboundFlight: text('booking_labels_inbound_flight'),
    departureToDestination,
    passengers: text('booking_labels_multiple_passengers'),
  }),
  freeFlightist: contentRecord({
    departureToDestination,
    flight: text('flight'),
    notAvailable: text('not_available'),
    selected: text('booking_labels_selected'),
  }),
  successScreen: contentRecord({
    checkInButton: linked('my_korbelund_checkin_button', generalTextLink),
    backToOverviewLink: linked('my_korbelund_back_to_overview_link', generalTextLink),
  }),
});

const confirmation = contentRecord({
  header: linked('confirmation_booking_confirmation', text('dialog_title')),
  image: image('confirmation_image', DIALOG_IMAGE_SIZE),
});

const gather = (
  page: Content<typeof changeFlightPage>,
  labels: Content<typeof changeFlightLabels>,
  {total, continue: next, cancel}: Content<typeof generalButtons>,
  success: Content<typeof confirmation>,
) => ({
  ...page,
  flightToBeChanged: {...page.flightToBeChanged, ...labels.flightToBeChanged},
  freeFlightist: {...page.freeFlightist, ...labels.freeFlightist, cancel},
  priceArea: {total, continue: next},
  successScreen: {...page.successScreen, ...labels.successScreen, ...success},
});

export const INITIAL_GO_SHOW_DTO = gather(
  changeFlightPage.initial,
  changeFlightLabels.initial,
  generalButtons.initial,
  confirmation.initial,
);

const convertGoShowResponseToDTO = (
  page: KontentAIContentItem,
  labels: KontentAIContentItem,
  general: KontentAIContentItem,
  success?: KontentAIContentItem,
) =>
  gather(
    changeFlightPage.read(page),
    changeFlightLabels.read(labels),
    generalButtons.read(general),
    success ? confirmation.read(success) : confirmation.initial,
  );

const {booking_labels, general_labels, general_text_link} = projectModel.contentTypes;
const LABELS = codenamesOf(
  booking_labels.elements.booking_labels_multiple_passengers,
  booking_labels.elements.booking_labels_outbound_flight,
  booking_labels.elements.booking_labels_inbound_flight,
  booking_labels.elements.departure_to_destination_label,
  booking_labels.elements.flight,
  booking_labels.elements.not_available,
  booking_labels.elements.booking_labels_selected,
  booking_labels.elements.my_korbelund_back_to_overview_link,
  booking_labels.elements.my_korbelund_checkin_button,
  general_text_link.elements.text,
);
const BUTTONS = codenamesOf(
  general_labels.elements.general_labels_total,
  general_labels.elements.general_labels_continue,
  general_labels.elements.cancel,
);

export const getGoShowData = contentOperation('getGoShowData', async (repositories, languageTag) =>
  convertGoShowResponseToDTO(
    await repositories.changeFlightLabelsKontentAIRepository.getItem(languageTag),
    await askForElements(repositories.bookingLabelsKontentAIRepository, LABELS, repository =>
      repository.getItem(languageTag),
    ),
    await askForElements(repositories.generalLabelsKontentAIRepository, BUTTONS, repository =>
      repository.getItem(languageTag),
    ),
    await repositories.bookingConfirmationKontentAIRepository.getItem(languageTag),
  ),
);

import {removeHyperlinkFromHTML} from '../../common/general';
import {type AlertKontentAITypes, INITIAL_ALERT_KONTENT_AI_TYPES} from '../elements/componentTexts';
import {
  type Content,
  contentRecord,
  converted,
  html,
  linked,
  required,
  requiredLink,
  text,
} from '../elements/contentRecord';
import {pageWithNewsOperation, withoutNews} from './contentOperation';

const airportSelection = contentRecord({
  departureTitle: text('airport_selection_departure_title'),
  departurePlaceholder: text('airport_selection_departure_placeholder'),
  destinationTitle: text('airport_selection_destination_title'),
  destinationPlaceholder: text('airport_selection_destination_placeholder'),
  airportsNearbyLabel: text('airport_selection_airports_nearby_label'),
  allAirportsLabel: text('airport_selection_all_items_label'),
  searchResultLabel: text('airport_selection_search_results_label'),
  serviceErrorTitle: text('airport_selection_service_header_info'),
  serviceErrorText: text('airport_selection_service_error_info'),
  noResultText: text('airport_selection_no_results_info'),
  tryAgainButtonText: text('airport_selection_try_again_button_text'),
});
export type AirportSelectionDTO = Content<typeof airportSelection>;

const toAlert = (text: string): AlertKontentAITypes => ({text});

const passengerSelection = contentRecord({
  title: text('passenger_selection_title'),
  adultsLabel: text('passenger_selection_adults_label'),
  adultsInfo: text('passenger_selection_adults_info'),
  childrenLabel: text('passenger_selection_children_label'),
  childrenInfo: text('passenger_selection_children_info'),
  infantsLabel: text('passenger_selection_infants_label'),
  infantsInfo: text('passenger_selection_infants_info'),
  saveButtonText: text('passenger_selection_save_button_text'),
  groupOfferMessageAlertKontentAITypes: converted(
    text('passenger_selection_group_offer_message'),
    INITIAL_ALERT_KONTENT_AI_TYPES,
    toAlert,
  ),
  tooMuchInfantMessageAlertKontentAITypes: converted(
    required(html('passenger_selection_too_much_infants_message')),
    INITIAL_ALERT_KONTENT_AI_TYPES,
    message => toAlert(removeHyperlinkFromHTML(message)),
  ),
});
export type PassengerSelectionDTO = Content<typeof passengerSelection>;

const dateSelection = contentRecord({
  singleFlightTitle: text('date_selection_single_title'),
  multipleFlightTitle: text('date_selection_plural_title'),
  departureDateLabel: text('date_selection_depart_label'),
  returnDateLabel: text('date_selection_return_label'),
  selectDateLabel: text('date_selection_select_date_label'),
  saveButtonDisabledSingleFlightText: text('date_selection_single_button_disabled'),
  saveButtonDisabledMultipleFlightText: text('date_selection_plural_button_disabled'),
  saveButtonEnabledSingleFlightText: text('date_selection_single_button_enabled'),
  saveButtonEnabledMultipleFlightText: text('date_selection_plural_button_enabled'),
});

const field = <Codename extends string>(codename: Codename) => ({
  label: requiredLink(linked(codename, text('input_field_label'))),
  placeholder: requiredLink(linked(codename, text('input_field_placeholder'))),
  missing: requiredLink(linked(codename, text('input_field_empty_not_allowed'))),
});
const from = field('flight_search_from');
const to = field('flight_search_to');
const departureDate = field('flight_search_departure_date');
const returnDate = field('flight_search_return_date');

const count = <Codename extends string>(codename: Codename) =>
  requiredLink(linked('flight_search_passenger_labels', text(codename)));

export const searchFlight = contentRecord({
  title: text('flight_search_title'),
  roundTripLabel: text('flight_search_round_trip'),
  oneWaylabel: text('flight_search_one_way'),
  searchButtonText: text('flight_search_button_default'),
  destinationPickerData: contentRecord({
    fromTitle: from.label,
    fromPlaceholder: from.placeholder,
    fromEmptyInlineErrorMessageLabel: from.missing,
    toTitle: to.label,
    toPlaceholder: to.placeholder,
    toEmptyInlineErrorMessageLabel: to.missing,
    multipleEmptyInlineErrorMessageLabel: text('flight_search_airport_selection_inline_multiple_empty_error'),
  }),
  passengerPickerData: contentRecord({
    passengerTitle: text('flight_search_passenger_title'),
    oneAdultLabel: count('passenger_labels_one_adult'),
    multipleAdultsLabel: count('passenger_labels_multiple_adults'),
    oneChildLabel: count('passenger_labels_one_child'),
    multipleChildrenLabel: count('passenger_labels_multiple_children'),
    oneInfantLabel: count('passenger_labels_one_infant'),
    multipleInfantLabel: count('passenger_labels_multiple_infants'),
  }),
  datePickerData: contentRecord({
    departureDateTitle: departureDate.label,
    departureDatePlaceholder: departureDate.placeholder,
    departureEmptyInlineErrorMessageLabel: departureDate.missing,
    returnDateTitle: returnDate.label,
    returnDatePlaceholder: returnDate.placeholder,
    returnEmptyInlineErrorMessageLabel: returnDate.missing,
    multipleEmptyInlineErrorMessageLabel: text('flight_search_date_selection_inline_multiple_empty_error'),
  }),
  airportSelection: requiredLink(linked('flight_search_airport_selection', airportSelection)),
  passengerSelection: requiredLink(linked('flight_search_passenger_selection', passengerSelection)),
  dateSelection: requiredLink(linked('flight_search_date_selection', dateSelection)),
});
export const INITIAL_SEARCH_FLIGHT_DTO = withoutNews(searchFlight);
export type SearchFlightDTO = typeof INITIAL_SEARCH_FLIGHT_DTO;
export const getSearchFlightData = pageWithNewsOperation(
  'getSearchFlightData',
  'searchFlightKontentAIRepository',
  searchFlight,
  'search_flight',
);

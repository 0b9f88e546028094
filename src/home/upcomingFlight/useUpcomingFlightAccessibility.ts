import {getTime} from '../../common/dates';
import {EMPTY_STRING} from '../../common/general';
import {getKontentAITextWithParameter} from '../../content/elements/contentTexts';
import type {INITIAL_UPCOMING_FLIGHT_DTO} from '../../content/pages/upcomingFlight';
import {speakInTurn} from '../../ui/controls/speech/speakInTurn';
import {
  getAccessibilityDateLabel,
  getAccessibilityDigitSpacedLabel,
} from '../../ui/controls/speech/spokenLabels';
import type {UpcomingFlightDTO} from '../nextBestAction/convertRecommendations';

/** "KB5013", as far as it is known. */
export const getFlightNumberText = ({carrierCode, flightNumber}: UpcomingFlightDTO) =>
  `${carrierCode ?? EMPTY_STRING}${flightNumber ?? EMPTY_STRING}`.toUpperCase().trim();

/** What a screen reader says of the card. */
export const useUpcomingFlightAccessibility = (
  item: UpcomingFlightDTO,
  {title, accessibility}: typeof INITIAL_UPCOMING_FLIGHT_DTO,
  languageCode?: string,
) => ({
  getHeaderAccessibilityLabel: (isShownAllInformation: boolean) =>
    speakInTurn(
      title,
      getAccessibilityDateLabel(item.scheduledTimeDeparture, languageCode),
      isShownAllInformation
        ? getAccessibilityDigitSpacedLabel(getFlightNumberText(item))
        : item.arrivalAirportName,
    ),
  flightDetailsLabel: getKontentAITextWithParameter(accessibility.flightDetailsLabel, {
    departure_city_name: item.departureAirportName,
    departure_time: getTime(item.scheduledTimeDeparture),
    arrival_city_name: item.arrivalAirportName,
    arrival_time: getTime(item.scheduledTimeArrival),
  }),
  getButtonAccessibilityHint: (button: string) =>
    button && getKontentAITextWithParameter(accessibility.buttonHint, {button}),
});

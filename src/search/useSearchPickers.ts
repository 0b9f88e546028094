import {useNavigation} from '@react-navigation/native';
import {reportPress} from '../analytics/reportPress';
import {useAnalyticsEvents} from '../analytics/useAnalyticsEvents';
import {COMPONENT_ID} from '../common/componentIds';
import {BOTTOM_TAB_PATHS, MAIN_PATHS} from '../common/routeNames';
import type {SearchFlightDTO} from '../content/pages/searchFlight';
import {goTo} from '../core/navigation/goTo';
import {showSheet} from '../ui/controls/windows/bottomSheets';
import {BottomSheetType} from '../ui/controls/windows/SheetPayloads';
import {type AirportMap, findAirport} from './convertAirports';
import type {FlightSearch} from './flightSearch';
import {TripOption} from './useBooking';

type Form = {
  search: FlightSearch;
  change: (changes: Partial<FlightSearch>) => void;
  airports: AirportMap;
  texts: SearchFlightDTO;
};

/** Opens the places where the fields of a search are chosen. They answer with a change of the search. */
export const useSearchPickers = ({search, change, airports, texts}: Form) => {
  const navigation = useNavigation();
  const {screenViewEvent} = useAnalyticsEvents();
  const {tripType, departure, departureDate, returnDate, passengerCounts} = search;
  const reportView = () => screenViewEvent(BOTTOM_TAB_PATHS.BOOKING_ENTRY);
  return {
    chooseDeparture: () =>
      showSheet(BottomSheetType.DEPARTURE_SEARCH_CONTAINER, {
        handleSaveDeparturePort: airport => {
          // What can be reached from there is another list, also when it was chosen again.
          change({departure: airport, destination: undefined});
          reportView();
        },
        onClose: reportView,
      }),

    chooseDestination: () =>
      showSheet(BottomSheetType.ARRIVAL_SEARCH_CONTAINER, {
        departurePort: departure,
        handleSaveArrivalPort: code => {
          change({destination: findAirport(airports, code)});
          reportView();
        },
        onClose: reportView,
      }),

    choosePassengers: () => {
      const {passengerTitle} = texts.passengerPickerData;
      reportPress(passengerTitle, COMPONENT_ID.flightSearch.WHO_BUTTON);
      showSheet(BottomSheetType.PASSENGER_SELECTOR, {
        passengerCounts,
        onSave: passengerCounts => change({passengerCounts}),
        kontentAIData: texts.passengerSelection,
      });
    },

    chooseDates: (isReturnDatePressed = false) =>
      goTo(navigation, MAIN_PATHS.DATE_SELECTOR, {
        isReturnDatePressed,
        isRoundTrip: tripType === TripOption.RoundTrip,
        departureDate,
        returnDate,
        handleSaveDates: dates => {
          reportView();
          change(dates);
        },
        kontentAIData: texts.dateSelection,
        passengerData: passengerCounts,
        onClose: reportView,
      }),
  };
};

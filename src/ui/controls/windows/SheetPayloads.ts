/*
 * Ties the id of each sheet to the type of what it is opened with. The ids exist when the app runs
 * and serve as keys in the store and in the provider's table of components; the union and the
 * payload map are derived from them for the compiler. That lets showSheet check a payload against
 * the very id it is called with.
 */
import type {CookiePermissionPayload} from '../../../account/consent/cookieSheet.types';
import type {CabinLuggageInfoPayload} from '../../../ancillaries/addOns/CabinLuggageInfo';
import type {FlightChangeConfirmationPayload} from '../../../ancillaries/freeChange/FlightChangeConfirmation';
import type {SeatSelectorPayload} from '../../../ancillaries/seats/SeatSelector';
import type {TripConditionInfoPayload} from '../../../ancillaries/seats/TripConditionInfo';
import type {BoardingPassSavePayload} from '../../../checkin/BoardingPassSaveBottomSheet';
import type {WalletPassengerSelectorPayload} from '../../../checkin/WalletPassengerSelector';
import type {OutstandingPaymentPayload} from '../../../payment/OutstandingPayment';
import type {ArrivalSearchPayload} from '../../../search/sheets/ArrivalSearchContainer';
import type {DepartureSearchPayload} from '../../../search/sheets/DepartureSearchContainer';
import type {PassengerSelectorPayload} from '../../../search/sheets/PassengerSelector';
import type {DropdownFieldSelectorPayload} from '../fields/DropdownFieldSelector';

// Looks up, for types alone: nothing of the features is left in the controls when the app runs.

export const BottomSheetType = {
  PASSENGER_SELECTOR: 'passengerSelector',
  DEPARTURE_SEARCH_CONTAINER: 'departureSearchContainer',
  COOKIE_PERMISSION: 'cookiePermission',
  BOARDING_PASS_SAVE: 'boardingPassSave',
  BOARDING_PASS_PASSENGER_SELECTOR: 'boardingPassPassengerSelector',
  ARRIVAL_SEARCH_CONTAINER: 'arrivalSearchContainer',
  SEAT_SELECTOR: 'seatSelector',
  TRIP_CONDITION_INFO: 'tripConditionInfo',
  CABIN_LUGGAGE_INFO: 'cabinLuggageInfo',
  DROPDOWN_FIELD_SELECTOR: 'dropdownFieldSelector',
  OUTSTANDING_PAYMENT: 'outstandingPayment',
  FLIGHT_CHANGE_CONFIRMATION: 'flightChangeConfirmation',
} as const;

/**
 * Made of the values, not the keys: 'seatSelector' is one, 'SEAT_SELECTOR' is not. Without the "as
 * const" above it would widen to string. An id that is added there needs its line in SheetPayloads
 * too, or the lookups by id no longer compile.
 */
export type BottomSheetId = (typeof BottomSheetType)[keyof typeof BottomSheetType];

/** What each sheet is opened with. */
export type SheetPayloads = {
  [BottomSheetType.PASSENGER_SELECTOR]: PassengerSelectorPayload;
  [BottomSheetType.DEPARTURE_SEARCH_CONTAINER]: DepartureSearchPayload;
  [BottomSheetType.COOKIE_PERMISSION]: CookiePermissionPayload;
  [BottomSheetType.BOARDING_PASS_SAVE]: BoardingPassSavePayload;
  /**
   * Goes by another name in the check-in code: the payload is that of WalletPassengerSelector.
   */
  [BottomSheetType.BOARDING_PASS_PASSENGER_SELECTOR]: WalletPassengerSelectorPayload;
  [BottomSheetType.ARRIVAL_SEARCH_CONTAINER]: ArrivalSearchPayload;
  [BottomSheetType.SEAT_SELECTOR]: SeatSelectorPayload;
  [BottomSheetType.TRIP_CONDITION_INFO]: TripConditionInfoPayload;
  [BottomSheetType.CABIN_LUGGAGE_INFO]: CabinLuggageInfoPayload;
  /**
   * Its onClose is found by name when the app runs: dropSheet looks for that key in the payload
   * and calls it after the sheet is out of the store.
   */
  [BottomSheetType.DROPDOWN_FIELD_SELECTOR]: DropdownFieldSelectorPayload;
  [BottomSheetType.OUTSTANDING_PAYMENT]: OutstandingPaymentPayload;
  [BottomSheetType.FLIGHT_CHANGE_CONFIRMATION]: FlightChangeConfirmationPayload;
};

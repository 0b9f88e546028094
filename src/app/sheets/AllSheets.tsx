import type {ComponentType} from 'react';
import {CookiePermission} from '../../account/consent/CookiePermission';
import {CabinLuggageInfo} from '../../ancillaries/addOns/CabinLuggageInfo';
import {FlightChangeConfirmation} from '../../ancillaries/freeChange/FlightChangeConfirmation';
import {SeatSelector} from '../../ancillaries/seats/SeatSelector';
import {TripConditionInfo} from '../../ancillaries/seats/TripConditionInfo';
import {BoardingPassSaveBottomSheet} from '../../checkin/BoardingPassSaveBottomSheet';
import {WalletPassengerSelector} from '../../checkin/WalletPassengerSelector';
import {OutstandingPayment} from '../../payment/OutstandingPayment';
import {ArrivalSearchContainer} from '../../search/sheets/ArrivalSearchContainer';
import {DepartureSearchContainer} from '../../search/sheets/DepartureSearchContainer';
import {PassengerSelector} from '../../search/sheets/PassengerSelector';
import {DropdownFieldSelector} from '../../ui/controls/fields/DropdownFieldSelector';
import {type BottomSheetId, BottomSheetType} from '../../ui/controls/windows/SheetPayloads';
import {SheetProvider} from '../../ui/controls/windows/SheetProvider';

const sheets: Record<BottomSheetId, ComponentType> = {
  [BottomSheetType.PASSENGER_SELECTOR]: PassengerSelector,
  [BottomSheetType.DEPARTURE_SEARCH_CONTAINER]: DepartureSearchContainer,
  [BottomSheetType.COOKIE_PERMISSION]: CookiePermission,
  [BottomSheetType.BOARDING_PASS_SAVE]: BoardingPassSaveBottomSheet,
  [BottomSheetType.BOARDING_PASS_PASSENGER_SELECTOR]: WalletPassengerSelector,
  [BottomSheetType.ARRIVAL_SEARCH_CONTAINER]: ArrivalSearchContainer,
  [BottomSheetType.SEAT_SELECTOR]: SeatSelector,
  [BottomSheetType.TRIP_CONDITION_INFO]: TripConditionInfo,
  [BottomSheetType.CABIN_LUGGAGE_INFO]: CabinLuggageInfo,
  [BottomSheetType.DROPDOWN_FIELD_SELECTOR]: DropdownFieldSelector,
  [BottomSheetType.OUTSTANDING_PAYMENT]: OutstandingPayment,
  [BottomSheetType.FLIGHT_CHANGE_CONFIRMATION]: FlightChangeConfirmation,
};

/** Light by itself: what is heavy in a sheet comes in a part of its own. */
export const AllSheets = () => <SheetProvider sheets={sheets} />;

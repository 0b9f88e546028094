import {useNavigation} from '@react-navigation/native';
import {useCallback} from 'react';
import {reportPress} from '../../analytics/reportPress';
import {COMPONENT_ID} from '../../common/componentIds';
import type {BookingDetailDTO} from '../../content/pages/bookingDetail';
import {useAppDispatch} from '../../core/store/hooks';
import type {SeatDTO} from '../../shopping/shoppingSlice';
import {showSheet} from '../../ui/controls/windows/bottomSheets';
import {BottomSheetType} from '../../ui/controls/windows/SheetPayloads';
import {assignSeatByPassengerNumber, unAssignChosenSeats, unAssignSeatByReference} from './seatChoices';
import {changeSeats, type Direction} from './seatWork';

/** Until the sheet before has gone. */
const CONDITIONS_DELAY = 400;

type Texts = BookingDetailDTO['seatSection']['addSeatPage'];

/** Asks whose a pressed seat is to be, and at an exit whether they may sit there. */
export const useSeatSheets = (direction: Direction, {seatSelector, exitRow}: Texts) => {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  return useCallback(
    (seat: SeatDTO) => {
      const {reference, designator, properties} = seat;
      const assign = (passengerNumber: number) =>
        dispatch(
          changeSeats(direction, entries => assignSeatByPassengerNumber(entries, passengerNumber, seat)),
        );
      const askForConditions = (passengerNumber: number) => {
        if (navigation.isFocused())
          showSheet(BottomSheetType.TRIP_CONDITION_INFO, {
            title: exitRow.title,
            conditions: exitRow.conditions,
            buttonLabel: exitRow.button,
            onAcceptButton: () => assign(passengerNumber),
          });
      };
      dispatch((_, getState) =>
        showSheet(BottomSheetType.SEAT_SELECTOR, {
          seatSelectorData: seatSelector,
          seatReference: reference,
          seatDesignator: designator,
          selectedSeatsWithPassengers: getState().shopping.seats.data[direction].selectedSeatsWithPassengers,
          clearAllSelectedSeats: () => dispatch(changeSeats(direction, unAssignChosenSeats)),
          onSelectSeatPressed: (passengerNumber, isRemove) => {
            reportPress(COMPONENT_ID.seatMap.SELECT_SEAT, COMPONENT_ID.seatMap.SELECT_SEAT);
            if (isRemove)
              dispatch(changeSeats(direction, entries => unAssignSeatByReference(entries, reference)));
            else if (properties.isEmergencyExit)
              setTimeout(() => askForConditions(passengerNumber), CONDITIONS_DELAY);
            else assign(passengerNumber);
          },
        }),
      );
      reportPress(reference, COMPONENT_ID.seatMap.SEAT_SELECTION);
    },
    [dispatch, navigation, direction, seatSelector, exitRow],
  );
};

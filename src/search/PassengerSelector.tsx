import type {PassengerCounts} from '../common/passengerCounts';
import {SheetComingLater} from '../ui/components/SheetComingLater';
import {BottomSheetType} from '../ui/controls/SheetPayloads';

export type PassengerSelectorPayload = {
  passengerCounts: PassengerCounts;
  onSave: (passengerCounts: PassengerCounts) => void;
};

export const PassengerSelector = () => <SheetComingLater id={BottomSheetType.PASSENGER_SELECTOR} />;

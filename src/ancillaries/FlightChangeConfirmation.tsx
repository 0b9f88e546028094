import {SheetComingLater} from '../ui/components/SheetComingLater';
import {BottomSheetType} from '../ui/controls/SheetPayloads';
import {useBottomSheetV2} from '../ui/controls/useBottomSheetV2';

export type FlightChangeConfirmationPayload = {
  title: string;
  checkedInMessage: string;
  seatAssignmentMessage: string;
  genericMessage: string;
  confirmButtonLabel: string;
  cancelButtonLabel: string;
  onConfirm: () => void;
  onCancel: () => void;
};

export const FlightChangeConfirmation = () => {
  const {payload} = useBottomSheetV2(BottomSheetType.FLIGHT_CHANGE_CONFIRMATION);
  return <SheetComingLater title={payload.title} />;
};

import {SheetComingLater} from '../ui/components/SheetComingLater';
import {BottomSheetType} from '../ui/controls/SheetPayloads';
import {useBottomSheetV2} from '../ui/controls/useBottomSheetV2';

export type TripConditionInfoPayload = {
  title: string;
  /** As HTML. */
  conditions: string;
  buttonLabel: string;
  onAcceptButton: () => void;
};

export const TripConditionInfo = () => {
  const {payload} = useBottomSheetV2(BottomSheetType.TRIP_CONDITION_INFO);
  return <SheetComingLater title={payload.title} />;
};

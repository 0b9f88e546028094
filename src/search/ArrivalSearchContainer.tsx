import {SheetComingLater} from '../ui/components/SheetComingLater';
import {BottomSheetType} from '../ui/controls/SheetPayloads';
import {useBottomSheetV2} from '../ui/controls/useBottomSheetV2';

export type ArrivalSearchPayload = {onClose?: () => void};

export const ArrivalSearchContainer = () => {
  const {payload} = useBottomSheetV2(BottomSheetType.ARRIVAL_SEARCH_CONTAINER);
  return <SheetComingLater id={BottomSheetType.ARRIVAL_SEARCH_CONTAINER} onClose={payload?.onClose} />;
};

import {SheetComingLater} from '../ui/components/SheetComingLater';
import {BottomSheetType} from '../ui/controls/SheetPayloads';
import {useBottomSheetV2} from '../ui/controls/useBottomSheetV2';

export type DepartureSearchPayload = {onClose?: () => void};

export const DepartureSearchContainer = () => {
  const {payload} = useBottomSheetV2(BottomSheetType.DEPARTURE_SEARCH_CONTAINER);
  return <SheetComingLater id={BottomSheetType.DEPARTURE_SEARCH_CONTAINER} onClose={payload?.onClose} />;
};

import {SheetComingLater} from '../ui/components/SheetComingLater';
import {BottomSheetType} from '../ui/controls/SheetPayloads';
import {useBottomSheetV2} from '../ui/controls/useBottomSheetV2';

type InfoArea = {title: string; header: string};
export type CabinLuggageInfoPayload = {
  title: string;
  /** As HTML. */
  infoText: string;
  firstInfoArea: InfoArea;
  secondInfoArea: InfoArea;
};

export const CabinLuggageInfo = () => {
  const {payload} = useBottomSheetV2(BottomSheetType.CABIN_LUGGAGE_INFO);
  return <SheetComingLater title={payload.title} />;
};

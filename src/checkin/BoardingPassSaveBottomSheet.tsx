import {SheetComingLater} from '../ui/components/SheetComingLater';
import {BottomSheetType} from '../ui/controls/SheetPayloads';
import {useBottomSheetV2} from '../ui/controls/useBottomSheetV2';

export type BoardingPassSavePayload = {
  onOpenDownloadPDF: () => void;
  onAddWallet: () => void;
  onClose?: () => void;
  canAddToWallet: boolean;
};

export const BoardingPassSaveBottomSheet = () => {
  const {payload} = useBottomSheetV2(BottomSheetType.BOARDING_PASS_SAVE);
  return <SheetComingLater id={BottomSheetType.BOARDING_PASS_SAVE} onClose={payload?.onClose} />;
};

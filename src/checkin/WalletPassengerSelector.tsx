import {SheetComingLater} from '../ui/components/SheetComingLater';
import {BottomSheetType} from '../ui/controls/SheetPayloads';
import {useBottomSheetV2} from '../ui/controls/useBottomSheetV2';

export type WalletPassengerSelectorPayload = {onClose?: () => void};

export const WalletPassengerSelector = () => {
  const {payload} = useBottomSheetV2(BottomSheetType.BOARDING_PASS_PASSENGER_SELECTOR);
  return (
    <SheetComingLater id={BottomSheetType.BOARDING_PASS_PASSENGER_SELECTOR} onClose={payload?.onClose} />
  );
};

import {SheetComingLater} from '../ui/components/SheetComingLater';
import {BottomSheetType} from '../ui/controls/SheetPayloads';
import {useBottomSheetV2} from '../ui/controls/useBottomSheetV2';

export type OutstandingPaymentPayload = {
  title: string;
  description: string;
  buttonLabel: string;
  onPressButton?: () => void;
  onClose?: () => void;
  /** Pending, no longer due. */
  pendingPayment?: boolean;
};

export const OutstandingPayment = () => {
  const {payload} = useBottomSheetV2(BottomSheetType.OUTSTANDING_PAYMENT);
  return <SheetComingLater title={payload.title} />;
};

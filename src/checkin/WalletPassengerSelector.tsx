import {SheetComingLater} from '../ui/components/SheetComingLater';

export type WalletPassengerSelectorPayload = {onClose?: () => void};

export const WalletPassengerSelector = () => <SheetComingLater />;

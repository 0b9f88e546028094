import {SheetComingLater} from '../ui/components/SheetComingLater';

export type BoardingPassSavePayload = {
  onOpenDownloadPDF: () => void;
  onAddWallet: () => void;
  onClose?: () => void;
  canAddToWallet: boolean;
};

export const BoardingPassSaveBottomSheet = () => <SheetComingLater />;

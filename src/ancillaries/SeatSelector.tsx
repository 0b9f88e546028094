import {SheetComingLater} from '../ui/components/SheetComingLater';
import {BottomSheetType} from '../ui/controls/SheetPayloads';

export type SeatSelectorPayload = {seatDesignator: string};

export const SeatSelector = () => <SheetComingLater id={BottomSheetType.SEAT_SELECTOR} />;

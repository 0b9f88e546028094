import {SheetComingLater} from '../ui/components/SheetComingLater';

export type SeatSelectorPayload = {seatDesignator: string};

export const SeatSelector = () => <SheetComingLater />;

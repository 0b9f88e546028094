import {moveOn} from '../checkin/shared/moveOn';
import {useTimetable} from '../checkin/shared/useTimetable';
import {useAppSelector} from '../core/store/hooks';

/** The next flight of the traveller, as it stands now. */
export const useNextFlight = () => {
  const upcomingFlight = useAppSelector(({nextBestAction}) => nextBestAction.data.upcomingFlight);
  const toldAt = useAppSelector(({nextBestAction}) => nextBestAction.data.toldAt ?? 0);
  useTimetable(upcomingFlight ? [upcomingFlight] : []);
  return upcomingFlight && moveOn(upcomingFlight, toldAt);
};

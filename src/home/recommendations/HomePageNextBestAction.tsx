import type {PropsWithChildren} from 'react';
import {useAppSelector} from '../../core/store/hooks';
import {isFlightPossible} from '../upcomingFlight/isFlightPossible';
import {UpcomingFlightSkeleton} from '../upcomingFlight/UpcomingFlightSkeleton';
import {RecommendedFlights} from './RecommendedFlights';
import {useRecommendedFlights} from './useRecommendedFlights';

type Props = PropsWithChildren<{pagePaddingStart: number; pagePaddingEnd: number}>;

/** What the airline recommends, above the rest of home. */
export const HomePageNextBestAction = ({children, ...paddings}: Props) => {
  const recommended = useRecommendedFlights();
  const mayTravel = useAppSelector(isFlightPossible);
  // How much place a next flight takes is known when it comes. What lies below would move under the finger.
  if (recommended.isExpected && mayTravel) return <UpcomingFlightSkeleton />;
  return (
    <>
      <RecommendedFlights {...paddings} {...recommended} />
      {children}
    </>
  );
};

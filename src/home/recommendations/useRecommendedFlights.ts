import {useCallback, useEffect} from 'react';
import {useIsTimeUp} from '../../common/useIsTimeUp';
import {useHasFocus} from '../../core/navigation/useHasFocus';
import {useVisit} from '../../core/navigation/useVisit';
import {useAppDispatch, useAppSelector} from '../../core/store/hooks';
import type {AppDispatch, StoreRepositories} from '../../core/store/RootState';
import type {FlightOfferDTO, FlightOfferLegDTO} from '../nextBestAction/convertRecommendations';
import {getAllRecentlySearchedFlights, getFlightRecommendationsFromAPI} from '../nextBestActionSlice';
import {useNextFlight} from '../useNextFlight';
import {useReportViewed} from './useReportViewed';

export type RecommendedTrip = FlightOfferDTO & {outboundFlight: FlightOfferLegDTO};

/** Without a way out there is nothing to book. */
const isTrip = (offer: FlightOfferDTO): offer is RecommendedTrip =>
  Boolean(offer.outboundFlight?.departureAirportCode && offer.outboundFlight.arrivalAirportCode);

/** Nobody waits longer for the place to be filled. */
const PATIENCE = 8000;

/** They follow from what was searched for, also the last time. The names of those places are not waited for. */
const askForRecommendations =
  (device: {appDeviceId: string; krId: string}) =>
  async (dispatch: AppDispatch, _: unknown, {recentlySearchedFlightRepository}: StoreRepositories) => {
    const recentlySearchedFlights = await recentlySearchedFlightRepository.getAll().catch(() => []);
    dispatch(getFlightRecommendationsFromAPI({recentlySearchedFlights, ...device}));
  };

/** Asks for them whenever the tab comes to the front. */
export const useRecommendedFlights = () => {
  const dispatch = useAppDispatch();
  const hasFocus = useHasFocus();
  const isTimeUp = useIsTimeUp(PATIENCE);
  // After a failure there is nothing more to wait for.
  const isDeviceSettled = useAppSelector(
    ({deviceInformation: {consent}}) => consent.isFinished || (!consent.isLoading && Boolean(consent.error)),
  );
  const isLoggedIn = useAppSelector(({auth}) => auth.tokens.isLoggedIn);
  const {appDeviceId = '', krId = ''} = useAppSelector(
    ({deviceInformation}) => deviceInformation.consent.data,
  );
  const isOn = useAppSelector(({remoteConfig}) => remoteConfig.data.recommendedFlightsEnabled);
  const isLocalStorageChecked = useAppSelector(({nextBestAction}) => nextBestAction.isLocalStorageChecked);
  const hasAnswer = useAppSelector(({nextBestAction}) => nextBestAction.isRecommendedFlightAPIFetched);
  const recommendedFlights = useAppSelector(({nextBestAction}) => nextBestAction.data.recommendedFlights);
  const hasUpcomingFlight = useNextFlight() !== undefined;

  // Also after somebody else has signed in, when the store has forgotten them.
  useEffect(() => {
    if (!isLocalStorageChecked) dispatch(getAllRecentlySearchedFlights());
  }, [dispatch, isLocalStorageChecked]);

  const isDeviceKnown = Boolean(appDeviceId && krId);
  // A customer is known by the record of the device.
  const isReady = isDeviceKnown && (!isLoggedIn || isDeviceSettled);
  // biome-ignore lint/correctness/useExhaustiveDependencies: another person, or the switch, is another question.
  const ask = useCallback(() => {
    if (isReady) dispatch(askForRecommendations({appDeviceId, krId}));
  }, [dispatch, isReady, isLoggedIn, isOn, appDeviceId, krId]);
  useVisit(ask);

  const trips = hasAnswer ? recommendedFlights.filter(isTrip) : [];
  useReportViewed(trips, hasFocus);
  return {
    // Who travels soon has other things to do.
    trips: hasUpcomingFlight ? [] : trips,
    isExpected: isOn && !hasAnswer && !hasUpcomingFlight && !isTimeUp && (isDeviceKnown || !isDeviceSettled),
  };
};

import {useEffect, useState} from 'react';
import {getDestinationsAirports} from '../../content/pages/airports';
import {getAirportNames, type RouteAirportCodes} from '../../content/pages/routeDetails';
import {useAppDispatch, useAppSelector} from '../../core/store/hooks';
import {network} from '../../platform/network';

/** Asks the editors what a few airports are called. Without an answer each goes by the name that its booking shows. */
export const useAirportNames = (codes: readonly string[]) => {
  const dispatch = useAppDispatch();
  const routeDetails = useAppSelector(({kontentAI}) => kontentAI.routeDetails.data);
  const [names, setNames] = useState<Partial<Record<string, string>>>({});
  const wanted = codes.join();
  const isConnected = network.useIsConnected() !== false;
  useEffect(() => {
    if (!isConnected) return;
    for (const code of wanted.split(',').filter(Boolean))
      dispatch(getDestinationsAirports(code))
        .unwrap()
        .then(airport => setNames(known => ({...known, [code]: airport?.name})))
        .catch(() => {});
  }, [dispatch, wanted, isConnected]);
  return (flight: RouteAirportCodes = {}) =>
    names[flight.departureAirportCode ?? ''] || getAirportNames(flight, routeDetails).departure;
};

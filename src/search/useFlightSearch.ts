import {type RouteProp, useRoute} from '@react-navigation/native';
import {useCallback, useEffect, useEffectEvent, useRef, useState} from 'react';
import type {BOTTOM_TAB_PATHS} from '../common/routeNames';
import type {TabParamList} from '../core/navigation/RootParamList';
import {useHasFocus} from '../core/navigation/useHasFocus';
import {useVisit} from '../core/navigation/useVisit';
import {hideAllSheets} from '../ui/controls/windows/bottomSheets';
import type {AirportMap} from './convertAirports';
import {
  changeSearch,
  EMPTY_SEARCH,
  type FlightSearch,
  getSearchErrors,
  readLinkedSearch,
  toBookingParams,
  withoutLostAirports,
  withoutPassedDays,
} from './flightSearch';
import {useWebBasedBookingContext} from './shared/WebBasedBookingWrapper';

/** The search of the tab, which the traveller, the home page and links change. */
export const useFlightSearch = (airports: AirportMap) => {
  const {params} = useRoute<RouteProp<TabParamList, typeof BOTTOM_TAB_PATHS.BOOKING_ENTRY>>();
  const {startWebBasedBookingFlow} = useWebBasedBookingContext();
  const isFocused = useHasFocus();
  const [search, setSearch] = useState(EMPTY_SEARCH);
  const isLinkApplied = useRef(false);

  const change = useCallback(
    (changes: Partial<FlightSearch>) => setSearch(current => changeSearch(current, changes)),
    [],
  );

  // Each press on the home page brings a record of its own, with the same content.
  useEffect(() => {
    if (params?.resetFields) setSearch(EMPTY_SEARCH);
  }, [params]);

  useEffect(() => {
    const read = params && !isLinkApplied.current && readLinkedSearch(params, airports);
    if (!read) return;
    isLinkApplied.current = true;
    // A mail may be read long after it was sent.
    const linked = withoutPassedDays(read);
    setSearch(linked);
    if (getSearchErrors(linked).isDateError) return;
    // The airports may have come late, when the traveller was about to choose one.
    hideAllSheets();
    startWebBasedBookingFlow(toBookingParams(linked));
  }, [params, airports, startWebBasedBookingFlow]);

  useVisit(useCallback(() => setSearch(search => withoutPassedDays(search)), []));

  const dropLostAirports = useEffectEvent(() => setSearch(current => withoutLostAirports(current, airports)));
  useEffect(() => {
    if (isFocused) dropLostAirports();
    else change({isDestinationError: false, isDateError: false});
  }, [isFocused, change]);

  return {search, change, isFocused};
};

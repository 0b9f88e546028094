import {useEffect, useMemo} from 'react';
import {useAppDispatch, useAppSelector} from '../../core/store/hooks';
import {BottomSheetType} from '../../ui/controls/windows/SheetPayloads';
import {useBottomSheetV2} from '../../ui/controls/windows/useBottomSheetV2';
import {AirportQueryStatus} from '../airportQuery';
import {getAirportsFromApi} from '../airportSlice';
import {type AirportDTO, findAirport, getAirportList} from '../convertAirports';
import {AirportSheet} from './AirportSheet';
import {FlightSearchSectionListFlightType} from './FlightSearchSectionList';
import {sortByName} from './findAirports';

export type DepartureSearchPayload = {
  handleSaveDeparturePort: (airport: AirportDTO) => void;
  /** Called whenever the sheet has closed, with a choice or without one. */
  onClose: () => void;
};

const SHOWN_NEARBY_AIRPORTS_COUNT = 2;

export const DepartureSearchContainer = () => {
  const {payload} = useBottomSheetV2(BottomSheetType.DEPARTURE_SEARCH_CONTAINER);
  const dispatch = useAppDispatch();
  const {data, nearbyData, airportQueryStatus, ...state} = useAppSelector(({airport}) => airport.airports);
  const areNamesLoading = useAppSelector(({kontentAI}) => kontentAI.airports.isLoading);
  const isLoading = state.isLoading || areNamesLoading;

  const airports = useMemo(() => {
    const list = getAirportList(data);
    // The service puts the airports of the country first.
    return airportQueryStatus === AirportQueryStatus.POS ? list : sortByName(list);
  }, [data, airportQueryStatus]);

  const nearbyAirports = useMemo(() => {
    if (airportQueryStatus !== AirportQueryStatus.LOCATION) return [];
    // Only those of the whole list can be kept as a choice.
    const known = getAirportList(nearbyData).filter(({code}) => findAirport(data, code));
    return known.slice(0, SHOWN_NEARBY_AIRPORTS_COUNT);
  }, [data, nearbyData, airportQueryStatus]);

  const load = () => dispatch(getAirportsFromApi());
  // biome-ignore lint/correctness/useExhaustiveDependencies: once, when the sheet opens.
  useEffect(() => {
    if (!isLoading && airports.length === 0) load();
  }, []);

  const choose = (code: string) => {
    const airport = findAirport(data, code);
    if (airport) payload.handleSaveDeparturePort(airport);
  };

  return (
    <AirportSheet
      flightType={FlightSearchSectionListFlightType.Departure}
      airports={airports}
      nearbyAirports={nearbyAirports}
      onChoose={choose}
      handleTryAgain={load}
      isLoading={isLoading}
      error={state.error}
    />
  );
};

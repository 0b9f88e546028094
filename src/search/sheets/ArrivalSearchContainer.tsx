import {useEffect} from 'react';
import {useAppDispatch, useAppSelector} from '../../core/store/hooks';
import {BottomSheetType} from '../../ui/controls/windows/SheetPayloads';
import {useBottomSheetV2} from '../../ui/controls/windows/useBottomSheetV2';
import {getRoutesFromApi} from '../airportSlice';
import type {AirportDTO} from '../convertAirports';
import {AirportSheet} from './AirportSheet';
import {FlightSearchSectionListFlightType} from './FlightSearchSectionList';

export type ArrivalSearchPayload = {
  departurePort?: AirportDTO;
  handleSaveArrivalPort: (code: string) => void;
  /** Called whenever the sheet has closed, with a choice or without one. */
  onClose: () => void;
};

const NO_AIRPORTS: AirportDTO[] = [];

export const ArrivalSearchContainer = () => {
  const {payload} = useBottomSheetV2(BottomSheetType.ARRIVAL_SEARCH_CONTAINER);
  const dispatch = useAppDispatch();
  const {data, isLoading, error} = useAppSelector(({airport}) => airport.airports);
  const departureCode = payload.departurePort?.code;
  const airports = data[departureCode ?? '']?.routes ?? NO_AIRPORTS;

  const load = () => {
    if (departureCode) dispatch(getRoutesFromApi(departureCode));
  };
  // biome-ignore lint/correctness/useExhaustiveDependencies: once, when the sheet opens.
  useEffect(() => {
    if (!isLoading && airports.length === 0) load();
  }, []);

  return (
    <AirportSheet
      flightType={FlightSearchSectionListFlightType.Arrive}
      airports={airports}
      onChoose={code => payload.handleSaveArrivalPort(code)}
      handleTryAgain={load}
      isLoading={isLoading}
      error={error}
    />
  );
};

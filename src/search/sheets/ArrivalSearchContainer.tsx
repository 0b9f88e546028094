import {useEffect} from 'react';
import {useAppDispatch, useAppSelector} from '../../core/store/hooks';
import {BottomSheet} from '../../ui/controls/BottomSheet';
import {BottomSheetType} from '../../ui/controls/SheetPayloads';
import {useBottomSheetV2} from '../../ui/controls/useBottomSheetV2';
import {getRoutesFromApi} from '../airportSlice';
import type {AirportDTO} from '../convertAirports';
import {AirportSearch} from './AirportSearch';
import {FlightSearchSectionListFlightType} from './FlightSearchSectionList';

export type ArrivalSearchPayload = {
  departurePort?: AirportDTO;
  handleSaveArrivalPort: (code: string) => void;
  /** Called whenever the sheet has closed, with a choice or without one. */
  onClose: () => void;
};

const NO_AIRPORTS: AirportDTO[] = [];

export const ArrivalSearchContainer = () => {
  const {payload, hideSheet} = useBottomSheetV2(BottomSheetType.ARRIVAL_SEARCH_CONTAINER);
  const dispatch = useAppDispatch();
  const {data, isLoading, error} = useAppSelector(({airport}) => airport.airports);
  const texts = useAppSelector(({kontentAI}) => kontentAI.searchFlight.data.airportSelection);
  const departureCode = payload?.departurePort?.code;
  const airports = data[departureCode ?? '']?.routes ?? NO_AIRPORTS;

  const load = () => {
    if (departureCode) dispatch(getRoutesFromApi(departureCode));
  };
  // biome-ignore lint/correctness/useExhaustiveDependencies: once, when the sheet opens.
  useEffect(() => {
    if (!isLoading && airports.length === 0) load();
  }, []);

  const choose = (code: string) => {
    payload?.handleSaveArrivalPort(code);
    hideSheet();
  };

  return (
    <BottomSheet
      id={BottomSheetType.ARRIVAL_SEARCH_CONTAINER}
      label={texts.destinationTitle}
      height="100%"
      onClose={payload?.onClose}
    >
      <AirportSearch
        flightType={FlightSearchSectionListFlightType.Arrive}
        airports={airports}
        onChoose={choose}
        handleTryAgain={load}
        onClose={hideSheet}
        isLoading={isLoading}
        error={error}
        kontentAIData={texts}
      />
    </BottomSheet>
  );
};

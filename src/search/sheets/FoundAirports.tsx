import {memo, useMemo} from 'react';
import {EMPTY_STRING} from '../../common/general';
import type {AirportSelectionDTO} from '../../content/pages/searchFlight';
import type {AirportDTO} from '../convertAirports';
import {FlightSearchNotFound} from './FlightSearchNotFound';
import {FlightSearchSectionList, FlightSearchSectionListFlightType} from './FlightSearchSectionList';
import {createAirportSearch} from './findAirports';

const NEARBY_ROWS = [1, 2];
const ROWS = [1, 2, 3, 4, 5, 6, 7];

export type FoundAirportsProps = {
  searchText: string;
  flightType: FlightSearchSectionListFlightType;
  airports: readonly AirportDTO[];
  nearbyAirports?: readonly AirportDTO[];
  onChoose: (code: string) => void;
  isLoading: boolean;
  kontentAIData: AirportSelectionDTO;
};

/** All airports, or those that a text is in. */
export const FoundAirports = memo(
  ({
    searchText,
    flightType,
    airports,
    nearbyAirports = [],
    onChoose,
    isLoading,
    kontentAIData: texts,
  }: FoundAirportsProps) => {
    const search = useMemo(() => createAirportSearch(airports), [airports]);
    const found = searchText ? search(searchText) : airports;
    const toSections = <Row,>(nearby: readonly Row[], all: readonly Row[]) => [
      ...(nearbyAirports.length && !searchText ? [{title: texts.airportsNearbyLabel, data: nearby}] : []),
      {title: searchText ? texts.searchResultLabel : texts.allAirportsLabel, data: all},
    ];
    return (
      <FlightSearchSectionList
        searchText={searchText}
        flightType={flightType}
        isShowLoading={isLoading}
        skeletonData={
          flightType === FlightSearchSectionListFlightType.Departure
            ? toSections(NEARBY_ROWS, ROWS)
            : [{title: EMPTY_STRING, data: ROWS}]
        }
        data={toSections(nearbyAirports, found)}
        handleOnPress={onChoose}
        ListFooterComponent={
          found.length === 0 ? <FlightSearchNotFound text={texts.noResultText} /> : undefined
        }
      />
    );
  },
);

import {EMPTY_STRING, MIDDLE_DASH, SPACE} from '../../common/general';
import {getAirportNames} from '../../content/pages/routeDetails';
import {useAppSelector} from '../../core/store/hooks';
import type {SelectedFlightDTO} from '../../shopping/shoppingSlice';

/** The airport that a flight leaves from: for a sentence, and in full. */
export const useAirportLabel = () => {
  const airports = useAppSelector(({airport}) => airport.airports.data);
  const routeDetails = useAppSelector(({kontentAI}) => kontentAI.routeDetails.data);
  return (flight: SelectedFlightDTO) => {
    const {departureAirportCode: code = EMPTY_STRING} = flight;
    const {name, officialName} = airports[code] ?? {};
    const label = name ? [name, officialName || code].join(SPACE + MIDDLE_DASH + SPACE) : officialName;
    const known = getAirportNames(flight, routeDetails).departure;
    return {name: name || known, label: label || known};
  };
};

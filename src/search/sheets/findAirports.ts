import {normalizeString} from '../../common/general';
import type {AirportDTO} from '../convertAirports';

/** Prepared once for a list: a search runs with every key that is pressed. */
export const createAirportSearch = (airports: readonly AirportDTO[]) => {
  const indexed = airports.map(airport => {
    const {name, code, country, officialName} = airport;
    // No text that is typed reaches over the end of a line.
    return {airport, text: normalizeString([name, code, country, officialName].filter(Boolean).join('\n'))};
  });
  return (searchText: string) => {
    // Keyboards put a blank behind each word that they suggest.
    const wanted = normalizeString(searchText.trimEnd());
    const found = indexed.filter(({text}) => text.includes(wanted));
    // "Port" is in every airport and "nce" in France: whoever types them wants Porto and Nice.
    const isNamed = ({text, airport}: (typeof indexed)[number]) =>
      text.startsWith(wanted) || airport.code?.toLowerCase() === wanted;
    return [...found.filter(isNamed), ...found.filter(row => !isNamed(row))].map(({airport}) => airport);
  };
};

/** Asked for each pair by itself, the language's order takes ten times as long. */
const {compare} = new Intl.Collator();

const byName = ({name: one}: AirportDTO, {name: other}: AirportDTO) => {
  // The editors do not know every airport: those without a name come last.
  if (!one || !other) return Number(!one) - Number(!other);
  return compare(one, other);
};

export const sortByName = (airports: readonly AirportDTO[]) => [...airports].sort(byName);

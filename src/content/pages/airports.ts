import type {KontentAIContentItem} from '../access/contentItem';
import {codenamesOf, projectModel} from '../access/projectModel';
import {askForElements} from '../access/singleQuestion';
import {type Content, contentRecord, linked, text} from '../elements/contentRecord';
import {contentOperation} from './contentOperation';

const {elements} = projectModel.contentTypes.destinations_airport;

const airport = contentRecord({
  code: text('code'),
  country: linked('airport_country', text('country_name')),
  name: text('name'),
  officialName: text('airport_official_name'),
});
export type AirportsDTO = Content<typeof airport>;
export const INITIAL_AIRPORTS_DTO = airport.initial;
const convertAirportsToDTO = (items: readonly KontentAIContentItem[]) => items.map(airport.read);

export const getAirportsFromKontentAI = contentOperation(
  'getAirportsFromKontentAI',
  async ({airportsKontentAIRepository}, languageTag) =>
    convertAirportsToDTO(await airportsKontentAIRepository.getItems({languageTag})),
);

/** The name of one airport, or nothing for a code that none has. */
export const getDestinationsAirports = contentOperation(
  'getDestinationsAirports',
  async ({airportsKontentAIRepository}, languageTag, code: string) => {
    if (!code) return undefined;
    const airports = await askForElements(
      airportsKontentAIRepository,
      codenamesOf(elements.code, elements.name),
      repository =>
        repository.getItems({languageTag, equalsFilter: {key: elements.code.codename, value: code}}),
    );
    return convertAirportsToDTO(airports)[0];
  },
);

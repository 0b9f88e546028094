import {contentRecord, text} from '../elements/contentRecord';
import {convertSupportedLanguagesAndRegionsToDto} from '../elements/languageTags';
import {contentOperation, pageOperation} from './contentOperation';

export const languagesAndRegionsPage = contentRecord({header: text('language_switch_header')});
export const INITIAL_LANGUAGES_AND_REGIONS_PAGE_DTO = languagesAndRegionsPage.initial;
export const getLanguagesAndRegionsPageData = pageOperation(
  'getLanguagesAndRegionsPageData',
  'languagesAndRegionsKontentAIRepository',
  languagesAndRegionsPage,
);

export const getSupportedLanguagesAndRegions = contentOperation(
  'getSupportedLanguagesAndRegions',
  async ({languagesKontentAIRepository}) =>
    convertSupportedLanguagesAndRegionsToDto(
      await languagesKontentAIRepository.getSupportedLanguagesAndRegions(),
    ),
);

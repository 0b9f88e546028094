import {playSandbox} from '../../../tools/jest/playSandbox';
import {getLocaleOfTag} from '../../common/localeTags';
import {setLocale} from '../../core/store/localizationSlice';
import {KontentAICache} from '../access/KontentAICache';
import {getMaintenanceData, getUpdateAppVersionData} from './appStatus';
import {getBottomNavigationBarData} from './bottomNavigationBar';
import type {ContentOperation} from './contentOperation';
import {getDisruptionBannersAccessibilityLabelsData, getGeneralLabelsData} from './generalLabels';
import type {KontentAIState} from './kontentAISlice';
import {getLanguagesAndRegionsPageData, getSupportedLanguagesAndRegions} from './languagesAndRegions';
import {getMorePageData} from './morePage';
import {getTokenErrorsData} from './tokenErrors';

type Page = {
  key: keyof KontentAIState;
  load: () => ReturnType<ContentOperation<unknown>>;
  /** Texts with places that the screens fill. */
  templates?: string[];
};

const PAGES: Page[] = [
  {key: 'bottomNavigationBar', load: getBottomNavigationBarData},
  {key: 'languagesAndRegionsPage', load: getLanguagesAndRegionsPageData},
  {key: 'supportedLanguagesAndRegions', load: getSupportedLanguagesAndRegions},
  {key: 'morePage', load: getMorePageData},
  {key: 'updateAppVersion', load: getUpdateAppVersionData},
  {key: 'maintenance', load: getMaintenanceData},
  {key: 'generalLabels', load: getGeneralLabelsData, templates: ['accessibility.stepper']},
  {key: 'disruptionBannersAccessibilityLabels', load: getDisruptionBannersAccessibilityLabelsData},
  {key: 'tokenErrors', load: getTokenErrorsData},
];

/** Not every dialog has two buttons and a picture, and an entry opens an address or a screen. */
const MAY_BE_EMPTY =
  /(ButtonIcon|image|secondaryButtonText|secondButtonLabel|url|path|loginInStateBanner\.(title|desc))$/;

const getTexts = (value: unknown, path: string[] = []): {path: string; text: string}[] => {
  if (typeof value === 'string') return [{path: path.join('.'), text: value}];
  return Object.entries(value ?? {}).flatMap(([name, inner]) => getTexts(inner, [...path, name]));
};

describe.each(['nl-NL', 'en-EU', 'fr-FR'])('in %s', tag => {
  test.each(PAGES)('$key has all its texts', async ({key, load, templates = []}) => {
    KontentAICache.getInstance().clear();
    const {store} = playSandbox();
    store.dispatch(setLocale(getLocaleOfTag(tag)));
    await store.dispatch(load());
    const {data, error} = store.getState().kontentAI[key];
    expect(error).toBeUndefined();
    const texts = getTexts(data);
    expect(texts.filter(({path, text}) => !text && !MAY_BE_EMPTY.test(path))).toEqual([]);
    expect(texts.filter(({text}) => /[{}]/.test(text)).map(({path}) => path)).toEqual(templates);
  });
});

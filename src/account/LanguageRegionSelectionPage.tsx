/*
 * Lists the languages with their markets, marks the current one and switches to the one that is
 * tapped. The tags come from a constant, their labels from the content, and the current tag from
 * the store, so the mark follows the store and this page keeps no choice of its own.
 */
import {useAnalyticsEvents} from '../analytics/useAnalyticsEvents';
import {ALL_LANGUAGE_REGION} from '../common/localeTags';
import {useTexts} from '../content/pages/useTexts';
import {useAppSelector} from '../core/store/hooks';
import {Page} from '../ui/components/pages/Page';
import {DropdownFieldItem} from '../ui/controls/fields/DropdownFieldItem';
import {useChangeLanguage} from './useChangeLanguage';
import {useLanguageAndRegionPage} from './useLanguageAndRegionPage';

const TAGS = Object.values(ALL_LANGUAGE_REGION);

/** Switches the whole app to another language and market. */
const LanguageRegionSelectionPage = () => {
  const {header} = useTexts('languagesAndRegionsPage').data;
  const languages = useTexts('supportedLanguagesAndRegions');
  const languageTag = useAppSelector(({localization}) => localization.locale.data.languageTag);
  const {createLanguagesAndRegions, isOptionSelected} = useLanguageAndRegionPage();
  const {languageSelectorEvent} = useAnalyticsEvents();
  const changeLanguage = useChangeLanguage();

  // Starts the switch first and then reports the same tag; the option's value serves as the tag
  // for both.
  const choose = (tag: string) => {
    changeLanguage(tag);
    languageSelectorEvent(tag);
  };

  // `Page` is given the label texts only while they load. Afterwards it gets an empty list,
  // whether they arrived or not, so their failure is not passed on to it and the options are still
  // rendered.
  return (
    // Who cannot read what failed to load must still be able to choose.
    <Page texts={languages.isLoading ? languages : []} title={header} bodyStyle={{padding: 0}}>
      {createLanguagesAndRegions(TAGS, languages.data).map(({leadingFlag, option}) => (
        <DropdownFieldItem
          key={option.value}
          leadingFlag={leadingFlag}
          option={option}
          isOptionSelected={isOptionSelected(option, languageTag)}
          onOptionSelected={() => choose(option.value)}
        />
      ))}
    </Page>
  );
};

export default LanguageRegionSelectionPage;

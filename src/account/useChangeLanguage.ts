import {sendLanguageToAnalytics} from '../analytics/sendLanguageToAnalytics';
import {deleteAllKontentAIStoredData} from '../content/access/localStorageSlice';
import {resetRouteDetails} from '../content/pages/getRouteDetails';
import {getStaticKontentAIModels} from '../content/pages/getStaticKontentAIModels';
import {useNavigationUtils} from '../core/navigation/useNavigationUtils';
import {useAppDispatch} from '../core/store/hooks';
import {setLocale} from '../core/store/localizationSlice';
import {useLanguageAndRegionPage} from './useLanguageAndRegionPage';

/** Starts the app over on home, where every screen asks for its texts in the new language. */
export const useChangeLanguage = () => {
  const dispatch = useAppDispatch();
  const {convertSelectedOptionToLocaleData} = useLanguageAndRegionPage();
  const {resetStackToHome} = useNavigationUtils();
  return (languageTag: string) => {
    // First, as home and what is reported of the choice follow it.
    dispatch(setLocale(convertSelectedOptionToLocaleData(languageTag)));
    sendLanguageToAnalytics(languageTag);
    resetStackToHome();
    // Once the old screens have gone: each of them would follow every step, and the press would wait for it.
    setTimeout(() => {
      dispatch(deleteAllKontentAIStoredData());
      dispatch(resetRouteDetails());
      dispatch(getStaticKontentAIModels());
    });
  };
};

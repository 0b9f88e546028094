import {useContext, useSyncExternalStore} from 'react';
import {ReactReduxContext} from 'react-redux';
import {DEFAULT_LANGUAGE_CODE} from '../../common/localeTags';

type Localized = {localization?: {locale?: {data?: {languageTag?: string}}}};

const subscribeToNothing = () => () => {};

/** The language of the user's locale. A control that is drawn outside the store speaks the default one. */
export const useSpokenLanguage = () => {
  const store = useContext(ReactReduxContext)?.store;
  return useSyncExternalStore(store?.subscribe ?? subscribeToNothing, () => {
    const state = store?.getState() as Localized | undefined;
    return state?.localization?.locale?.data?.languageTag || DEFAULT_LANGUAGE_CODE;
  });
};

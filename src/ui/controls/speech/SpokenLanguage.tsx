import {createContext, type PropsWithChildren, useContext} from 'react';
import {DEFAULT_LANGUAGE_CODE} from '../../../common/localeTags';
import {useAppSelector} from '../../../core/store/hooks';

const SpokenLanguage = createContext<string>(DEFAULT_LANGUAGE_CODE);

/** Tells all controls the language of the user's locale. There are too many to ask the store each for itself. */
export const SpokenLanguageProvider = ({children}: PropsWithChildren) => {
  const languageTag = useAppSelector(({localization}) => localization.locale.data.languageTag);
  return <SpokenLanguage value={languageTag || DEFAULT_LANGUAGE_CODE}>{children}</SpokenLanguage>;
};

/** A control that is drawn outside the app speaks the default one. */
export const useSpokenLanguage = () => useContext(SpokenLanguage);

import {LANGUAGE} from '../../../common/localeTags';
import {useSpokenLanguage} from './SpokenLanguage';

/** For what a screen reader says and the CMS has no words for. */
export const useInSpokenLanguage = <Texts>(texts: Readonly<Record<LANGUAGE, Texts>>) => {
  const tag = useSpokenLanguage();
  return texts[Object.values(LANGUAGE).find(language => tag.startsWith(language)) ?? LANGUAGE.EN];
};

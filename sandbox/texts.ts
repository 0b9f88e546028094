import {projectModel} from '../src/content/access/projectModel';

type Region = 'nl-nl' | 'nl-be' | 'fr-fr' | 'fr-be' | 'en-nl' | 'en-fr' | 'en-uk' | 'en-eu';

/** A text in the languages of the airline. A region may have words of its own. */
export type Texts = {nl: string; en: string; fr: string} & {[Own in Region]?: string};

/** For names and codes that no language changes. */
export const everywhere = (text: string): Texts => ({nl: text, en: text, fr: text});

const FALLBACKS: Partial<Record<string, string>> = Object.fromEntries(
  Object.values(projectModel.languages).map(({codename, fallback}) => [codename, fallback]),
);

/** The text for a language such as "nl-be", else for the next one that stands in for it. English stands in for all. */
export const textIn = (texts: Texts, language: string): string => {
  const text = (texts as Partial<Record<string, string>>)[language];
  const fallback = FALLBACKS[language] ?? 'default';
  return text ?? (language === 'default' ? texts.en : textIn(texts, fallback));
};

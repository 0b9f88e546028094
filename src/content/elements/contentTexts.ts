import {EnvironmentKey, getEnvironmentValue} from '../../common/environment';
import {convertKebabCaseToCamelCase, EMPTY_STRING} from '../../common/general';
import {type IconName, IconsCatalog} from '../../common/IconsCatalog';

type Parameters = Readonly<Record<string, string | number | null | undefined>>;

/** Fills the places in double braces; one without a value becomes empty. */
export const getKontentAITextWithParameter = (text?: string, parameters: Parameters = {}) =>
  (text ?? EMPTY_STRING).replace(/\{\{\s*([^{}]+?)\s*\}\}/g, (_, name: string) =>
    Object.hasOwn(parameters, name) ? String(parameters[name] ?? EMPTY_STRING) : EMPTY_STRING,
  );

const ICONS = new Map<string, IconName>(Object.values(IconsCatalog).map(icon => [icon.toLowerCase(), icon]));

/** The editors name icons in kebab case. */
export const getKontentAIIcon = (name?: string) =>
  ICONS.get(convertKebabCaseToCamelCase(name ?? EMPTY_STRING).toLowerCase());

/** Makes an HTML text ready to be drawn: paragraphs as blocks, links within the site with its address. */
export const formatKontentAIHTMLContent = (html: string, locale: string) => {
  const site = getEnvironmentValue(EnvironmentKey.WEB_BASE_URL) ?? EMPTY_STRING;
  return getKontentAITextWithParameter(html, {locale})
    .replace(/<(\/?)p(?=[\s>])/gi, '<$1div')
    .replace(/href="(?=\/(?!\/))/g, start => start + site);
};

/**
 * Gathers the separators, patterns and small text functions that features share. The functions
 * keep no state and return new values, and some build on others: the search form of a text starts
 * from its accent-free form, and the test for empty HTML first strips the tags.
 */
export const EMPTY_STRING = '';
export const SPACE = ' ';
export const DEFAULT_NO_INFO_TEXT = 'N/A';
export const DEFAULT_AMOUNT = 0;
export const DOT_SEPARATOR = '.';
export const COLON_SEPARATOR = ':';
export const MIDDLE_DASH = '-';
export const LONG_DASH = '—';
export const COMMA_SEPARATOR = ',';
export const COMMA_SEPARATOR_WITH_SPACE = ', ';
export const TAB_CHAR = '\t';
export const NEW_LINE_CHAR = '\n';
export const BULLET_POINT_CHAT = '•';
export const NON_BREAKING_HYPHEN = '\u2011';
export const SLASH = '/';
export const PLUS = '+';

// Patterns with the global flag keep a position between calls of `test`: use them to replace or to match.
export const HYPHEN_REGEX = /-/g;
/**
 * Matches a text without a digit, the empty one included.
 */
export const notNumericPattern = /^[^0-9]*$/;
export const alphanumericPattern = /^[a-zA-Z0-9]+$/;
export const notAlphanumericPattern = /[^a-zA-Z0-9]/g;
export const notAlphanumericWithTurkishCharsPattern = /[^a-zA-Z0-9çÇğĞiİöÖşŞüÜ]/g;
/**
 * The lookbehind spares the first character, whatever it is: "#a#b" becomes "#ab".
 */
export const notAlphanumericWithTurkishCharsAndSpace = /(?<!^)[^a-zA-Z0-9çÇğĞıİöÖşŞüÜ\s]/g;
export const noSpacesPattern = /^\S+$/;
export const removeParenthesesAndApostrophesPattern = /[(),']/g;
/**
 * Finds an offset such as "+02:00" at the end; a closing "Z" does not match.
 */
export const timezonePattern = /[+-]\d{2}:\d{2}$/;

/**
 * Keeps digits alone: "+12 (3)" gives "123".
 */
export const cleanText = (text: string) => text.replace(/[^0-9]/g, '');

/** Some people have one name alone. */
export const getFullName = ({firstName, lastName}: {firstName?: string; lastName?: string}) =>
  [firstName, lastName].filter(Boolean).join(SPACE);

const capitalise = (word: string) => word.charAt(0).toUpperCase() + word.slice(1).toLowerCase();

/**
 * Empty pieces go before the index is read; otherwise a leading hyphen would take place 0 and
 * "--arrow-up" would start with a capital.
 */
export const convertKebabCaseToCamelCase = (text: string) =>
  text
    .split('-')
    .filter(Boolean)
    .map((word, index) => (index === 0 ? word.toLowerCase() : capitalise(word)))
    .join('');

/**
 * Forward slashes go too.
 */
export const removeQuotesAndBackslashes = (text: string) => text.replace(/["\\/]/g, '');

/** Keeps a title from breaking at its hyphens. */
export const replaceHyphensWithNonBreakingHyphens = (text: string) =>
  text.replace(HYPHEN_REGEX, NON_BREAKING_HYPHEN);

/**
 * Commas go as well.
 */
export const removeParenthesesAndApostrophes = (text: string) =>
  text.replace(removeParenthesesAndApostrophesPattern, '');

/**
 * A text without letters, such as "12", counts as upper case.
 */
export const isAllUpperCase = (text: string) => text === text.toUpperCase();

/** Letters that are none with an accent, as banks print them and as others type them. */
const PLAIN_LETTERS: Readonly<Record<string, string>> = {
  ß: 'ss',
  æ: 'ae',
  Æ: 'Ae',
  œ: 'oe',
  Œ: 'Oe',
  þ: 'th',
  Þ: 'Th',
  ø: 'o',
  Ø: 'O',
  ł: 'l',
  Ł: 'L',
  đ: 'd',
  Đ: 'D',
  ð: 'd',
  Ð: 'D',
  ħ: 'h',
  Ħ: 'H',
  ı: 'i',
};

/**
 * NFD splits "é" into "e" and a mark, which the first replacement drops. Letters that do not
 * split, such as "ł", are looked up afterwards; one that the table lacks stays.
 */
export const removeAccents = (text: string) =>
  text
    .normalize('NFD')
    .replace(/[\u0300-\u036f]/g, '')
    .replace(/[Æ-ſ]/g, letter => PLAIN_LETTERS[letter] ?? letter);

/** For searches that overlook accents and case. */
export const normalizeString = (text: string) => removeAccents(text).toLowerCase();

/**
 * Words after the second are dropped, and a blank text gives two empty words.
 */
export const splitBadgeText = (text: string) => {
  const [firstWord = EMPTY_STRING, secondWord = EMPTY_STRING] = text.trim().split(/\s+/);
  return {firstWord, secondWord};
};

/**
 * Keys stay and only the values get the prefix. The cast brings back the key type that
 * Object.fromEntries loses.
 */
export const getTestIDsWithPrefix = <Key extends string>(prefix: string, table: Record<Key, string>) =>
  Object.fromEntries(Object.entries(table).map(([key, id]) => [key, `${prefix}-${id}`])) as Record<
    Key,
    string
  >;

/** Entities such as &amp; stay as they are. */
export const removeTagsFromHTML = (html: string) =>
  html
    .replace(/<script[^>]*>[\s\S]*?<\/script>/gi, '')
    .replace(/<style[^>]*>[\s\S]*?<\/style>/gi, '')
    .replace(/<[^>]*>?/g, '');

/**
 * An entity such as &nbsp; counts as content, since only tags are stripped before trimming.
 */
export const isHTMLEmpty = (html: string) => removeTagsFromHTML(html).trim() === EMPTY_STRING;

export const removeHyperlinkFromHTML = (html: string) => html.replace(/<a.*?>(.*?)<\/a>/g, '$1');

/**
 * Encodes as UTF-8, so an accented letter takes more than one byte.
 */
export const convertStringToUint8Array = (text?: string) => new TextEncoder().encode(text ?? EMPTY_STRING);

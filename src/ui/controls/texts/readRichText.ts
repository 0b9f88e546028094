import {characterEntitiesHtml4} from 'character-entities-html4';
import {EMPTY_STRING} from '../../../common/general';

/** Words that look alike. */
type Run = {
  /** Where they stand in the source. */
  at: number;
  text: string;
  isBold: boolean;
  isItalic: boolean;
  url?: string;
};

type Paragraph = {
  runs: Run[];
  isHeading: boolean;
  /** How many lists it stands in. */
  depth: number;
  /** The dot or the number of a list. */
  marker?: string;
};

type Element = Omit<Run, 'at' | 'text'> & {
  name: string;
  isHeading: boolean;
  depth: number;
  list?: {isNumbered: boolean; count: number};
};

const PAGE: Element = {name: EMPTY_STRING, isBold: false, isItalic: false, isHeading: false, depth: 0};

/** What is passed over, a tag with its name and attributes, or words. A broken one goes on to the end. */
const PIECES =
  /<!--[\s\S]*?(?:-->|$)|<(script|style)\b[\s\S]*?(?:<\/\1\s*>|$)|<(\/?)([a-z][a-z0-9]*)((?:[^>"']|"[^"]*(?:"|$)|'[^']*(?:'|$))*)(?:>|$)|([^<]+|<)/gi;
const BLOCK = /^(?:blockquote|d[dlt]|div|h[1-6r]|li|ol|p|section|table|t[dhr]|ul)$/;
const HEADING = /^h[1-6]$/;
const LIST = /^[ou]l$/;
const BOLD = /^(?:b|h[1-6]|strong|th)$/;
const ITALIC = /^(?:em|i)$/;
const ADDRESS = /\shref\s*=\s*(?:"([^"]*)"|'([^']*)'|([^\s"'>]+))/i;
const WEB_PAGE = /^https?:\/\//i;
/** All but the space that does not break. */
const SPACES = /[ \t\n\f\r]+/g;
const ENTITY = /&(?:#x([0-9a-f]{1,5})|#(\d{1,6})|(\w+));/gi;
const ENTITIES = new Map(Object.entries({...characterEntitiesHtml4, apos: "'"}));
export const BULLET = '•';
const EMPTY_LINE = '\u00a0';

const decode = (text: string) =>
  text.replace(ENTITY, (entity, hex?: string, decimal?: string, name?: string) =>
    name
      ? (ENTITIES.get(name) ?? entity)
      : String.fromCodePoint(hex ? Number.parseInt(hex, 16) : Number(decimal)),
  );

const readAddress = (attributes: string) => {
  const [, quoted, singleQuoted, bare] = ADDRESS.exec(attributes) ?? [];
  const url = decode(quoted ?? singleQuoted ?? bare ?? EMPTY_STRING).trim();
  return WEB_PAGE.test(url) ? url : undefined;
};

const openElement = (name: string, attributes: string, parent: Element): Element => ({
  name,
  isBold: parent.isBold || BOLD.test(name),
  isItalic: parent.isItalic || ITALIC.test(name),
  isHeading: parent.isHeading || HEADING.test(name),
  url: name === 'a' ? readAddress(attributes) : parent.url,
  depth: parent.depth + (LIST.test(name) ? 1 : 0),
  list: LIST.test(name) ? {isNumbered: name === 'ol', count: 0} : parent.list,
});

/** Reads a text with markup. Its words, emphasis, lists and links to web pages are left, and nothing that could act. */
export const readRichText = (html: string) => {
  const paragraphs: Paragraph[] = [];
  let elements = [PAGE];
  let paragraph: Paragraph | undefined;
  let marker: string | undefined;

  const add = (text: string, at: number) => {
    const {isBold, isItalic, url, isHeading, depth} = elements.at(-1) ?? PAGE;
    if (!paragraph) {
      paragraph = {runs: [], isHeading, depth, marker};
      paragraphs.push(paragraph);
      marker = undefined;
    }
    paragraph.runs.push({at, text, isBold, isItalic, url});
  };
  const addWords = (source: string, at: number) => {
    const isAfterSpace = /[ \n]$/.test(paragraph?.runs.at(-1)?.text ?? ' ');
    const words = source.replace(SPACES, ' ').replace(isAfterSpace ? /^ / : EMPTY_STRING, EMPTY_STRING);
    if (words) add(decode(words), at);
  };
  const endParagraph = () => {
    const [first, ...others] = paragraph?.runs ?? [];
    const last = others.at(-1) ?? first;
    // A line break at the end only shows where the line has nothing else.
    if (last) last.text = last.text === '\n' && last === first ? EMPTY_LINE : last.text.replace(/[ \n]$/, '');
    paragraph = undefined;
  };

  for (const {2: slash, 3: tag, 4: attributes = EMPTY_STRING, 5: words, index} of html.matchAll(PIECES)) {
    if (words) addWords(words, index);
    if (!tag) continue;
    const name = tag.toLowerCase();
    if (BLOCK.test(name)) endParagraph();
    if (name === 'br') {
      add('\n', index);
    } else if (slash) {
      const position = elements.map(element => element.name).lastIndexOf(name);
      if (position > 0) elements = elements.slice(0, position);
    } else {
      const element = openElement(name, attributes, elements.at(-1) ?? PAGE);
      elements.push(element);
      if (name === 'li') marker = element.list?.isNumbered ? `${++element.list.count}.` : BULLET;
    }
  }
  endParagraph();
  return paragraphs;
};

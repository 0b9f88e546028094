/*
 * Puts the content of a page into the frame of the site, and settles in which language somebody
 * reads. sitePage wraps title and content in header, styles and footer and returns an object with
 * the markup, to which callers add headers or a status. The language comes from the path, else
 * from the cookie that rememberLanguage has set, and toLanguage turns anything else into English.
 * Reading and writing the cookie share one name, and both language functions share one pattern.
 */
import {html} from 'hono/html';
import {parse, serialize} from 'hono/utils/cookie';
import type {Ask} from '../route';
import {type Texts, textIn} from '../texts';

/**
 * Marked as escaped by html, so it goes into another template as it is, where a plain string would
 * show its tags as text. It can also be a promise, so don't handle it as a string.
 */
export type Markup = ReturnType<typeof html>;

/**
 * The shop's own styles use these colour variables and count on the 16px side padding of main.
 * They come later in the document, in main, and so win from rules here that are equally specific,
 * such as the one for alerts.
 */
const styles = html`<style>
  @font-face { font-family: Sohne; src: url(/fonts/Sohne-Buch.woff2) format('woff2'); }
  @font-face { font-family: Sohne; font-weight: 600; src: url(/fonts/Sohne-Halbfett.woff2) format('woff2'); }
  :root { --green: #007945; --deep: #005e35; --navy: #08053a; --text: #444; --line: #8c8c8c; --pale: #f7f7f7; --error: #cc1800; }
  * { box-sizing: border-box; }
  body { margin: 0; min-height: 100vh; display: flex; flex-direction: column; font: 16px/1.5 Sohne, system-ui, sans-serif; color: var(--navy); }
  header { padding: 14px 16px; background: var(--green); color: #fff; font-weight: 600; font-size: 20px; }
  header a { color: inherit; text-decoration: none; }
  main { flex: 1; width: 100%; max-width: 480px; margin: 0 auto; padding: 24px 16px; }
  footer { padding: 16px; background: var(--pale); color: var(--text); font-size: 14px; text-align: center; }
  h1 { margin: 0 0 8px; font-size: 26px; line-height: 1.2; }
  h2 { margin: 24px 0 8px; font-size: 18px; }
  p { margin: 0 0 16px; }
  a { color: var(--deep); }
  label { display: block; margin: 16px 0 4px; font-weight: 600; }
  input, select, textarea { width: 100%; min-height: 48px; padding: 10px 12px; font: inherit; color: inherit; border: 1px solid var(--line); border-radius: 8px; background: #fff; }
  input[aria-invalid=true] { border: 2px solid var(--error); }
  button, .button { display: block; width: 100%; min-height: 48px; margin-top: 16px; padding: 10px 16px; font: inherit; font-weight: 600; text-align: center; text-decoration: none; color: #fff; background: var(--green); border: 2px solid var(--green); border-radius: 24px; cursor: pointer; }
  button.plain, .button.plain { color: var(--deep); background: none; }
  button.quiet { color: var(--deep); background: none; border-color: transparent; text-decoration: underline; }
  ul.rows { margin: 0; padding: 0; list-style: none; }
  ul.rows a { display: block; padding: 12px 0; border-bottom: 1px solid #ddd; }
  ul.flights { margin: 0; padding: 0; list-style: none; }
  ul.flights li { display: flex; gap: 16px; align-items: center; min-height: 56px; border-bottom: 1px solid #ddd; }
  ul.flights b { font-variant-numeric: tabular-nums; }
  ul.flights span { flex: 1; }
  ul.flights small { display: block; color: var(--text); }
  ul.flights i { font-style: normal; color: var(--deep); }
  ul.flights i.late { color: var(--error); }
  dl { display: grid; grid-template-columns: auto 1fr; gap: 4px 16px; margin: 0; }
  dd { margin: 0; overflow-wrap: anywhere; }
  [role=alert] { margin: 16px 0 0; padding: 12px; border-radius: 8px; color: #5f0b00; background: #fceae8; }
  :focus-visible { outline: 3px solid #0047d9; outline-offset: 2px; }
</style>`;

/**
 * The French text has a no-break space before its colon, written as a character because html would
 * escape an entity.
 */
const footer: Texts = {
  nl: 'Korbelund bestaat niet: dit is de testomgeving van de app.',
  en: 'Korbelund doesn’t exist: this is the app’s sandbox.',
  fr: 'Korbelund n’existe pas\u00a0: vous êtes dans l’environnement de test de l’application.',
};

/**
 * What sitePage needs, in one language already. The first two letters of the language go into the
 * lang attribute and the whole tag into the link of the header: "nl-nl" gives "nl" and "/nl-nl".
 */
type Page = {
  /** A tag such as "nl-nl". */
  language: string;
  /**
   * Plain text, used both as the title of the document and as its heading.
   */
  title: string;
  content: Markup;
  /** Of a page that is not the airline's. */
  owner?: string;
};

/** A page of the airline's web site, for a phone. Texts that are put into its markup are escaped there. */
export const sitePage = ({language, title, content, owner}: Page) => ({
  html: html`<!doctype html>
<html lang="${language.slice(0, 2)}">
<head>
<meta charset="utf-8">
<meta name="viewport" content="width=device-width, initial-scale=1">
<title>${title}</title>
${styles}
</head>
<body>
<header>${owner ?? html`<a href="/${language}">Korbelund</a>`}</header>
<main><h1>${title}</h1>${content}</main>
<footer>${textIn(footer, language)}</footer>
</body>
</html>`,
});

/**
 * The anchors make it match a whole part of a path, so "nl-BE" passes but "english" and "nl_be"
 * don't. Without a g flag, test() keeps no position between calls, which lets two functions share
 * it.
 */
const isLanguage = /^(nl|en|fr)(-\w\w)?$/i;

/** A language that the site speaks, such as "nl-nl"; English in place of any other. */
export const toLanguage = (tag = '') => (isLanguage.test(tag) ? tag.toLowerCase() : 'en');

const LANGUAGE = 'language';

/** Lets the site know the reader's language where an address has none, as after the log-in page. */
export const rememberLanguage = (language: string) => ({
  'set-cookie': serialize(LANGUAGE, language, {path: '/', httpOnly: true, sameSite: 'Lax'}),
});

/** The language that a page is asked for in its path, as in "/nl-nl/shop" or "/resale/nl", or that somebody read before. */
export const languageOf = ({url, headers}: Ask) => {
  // The first part that matches wins. "/resale/nl" splits into an empty part, "resale" and "nl",
  // and gives "nl".
  const named = url.pathname.split('/').find(part => isLanguage.test(part));
  // The path goes before the cookie. A request with neither ends up as undefined, for which
  // toLanguage falls back to an empty tag and so to English. A cookie with an unknown tag gives
  // English too.
  return toLanguage(named ?? parse(headers.get('cookie') ?? '', LANGUAGE)[LANGUAGE]);
};

/*
 * Offers a page of links for trying out how the app's browser treats each kind of address: web
 * pages, mail, phone, the app itself and banks. Some links lead back to this server, where sendOn
 * answers with a redirect. The page also lists the cookies and the kind of token that came with
 * the request.
 */
import {html} from 'hono/html';
import {type Ask, notFound, redirect} from '../route';
import {settingsFor} from '../settings';
import {bearerOf} from '../tokens';
import {sitePage} from './page';

const PATH = '/sandbox/links';

/**
 * Encoding keeps the page's own query inside the one parameter: "?page=2" becomes "%3Fpage%3D2".
 */
const appLink = (page: string) => `korbelundapp://booking?paymentUrl=${encodeURIComponent(page)}`;

/** One link of each kind that the app's browser tells apart. */
const linksFrom = (origin: string): [name: string, address: string][] => {
  // Absolute, because it is also nested in links of other schemes, where a relative path would
  // have no base.
  const next = `${origin}${PATH}?page=2`;
  return [
    ['Another page', next],
    ['Write a mail', 'mailto:help@korbelund.example'],
    ['Call us', 'tel:+31000000000'],
    ['Link into the app with a page', appLink(next)],
    ['Link into the app without a page', 'korbelundapp://booking'],
    ['Link into the app with a script', appLink('javascript:alert(1)')],
    ['Log-in redirect with a worthless code', 'korbelundapp://auth.code/?code=worthless'],
    ['Bank app', 'bankapp://pay/123'],
    ['Bank app, Android', 'intent://pay/123#Intent;scheme=bankapp;package=x;end'],
    [
      'Bank page, Android',
      `intent://pay#Intent;S.browser_fallback_url=${encodeURIComponent(next)};scheme=x;end`,
    ],
    ['Bank app, sent by the server', `${PATH}/to-bank`],
    ['Link into the app, sent by the server', `${PATH}/to-app`],
    ['Hotel partner', `https://www.${settingsFor(origin).HOTEL_PARTNER_DOMAIN}/faro`],
  ];
};

/** Where the server itself leads to another address. */
export const sendOn = ({url, params}: Ask) => {
  // These targets match the last part of two links in the list; others aren't found.
  if (params.target === 'to-bank') return redirect('bankapp://pay/456');
  return params.target === 'to-app' ? redirect(appLink(`${url.origin}${PATH}?page=2`)) : notFound;
};

/** Shows testers where the links of a web page lead, and what the app told the site. */
export const linksPage = ({url, headers}: Ask) => {
  const page = url.searchParams.get('page');
  // Without cookies the split yields one empty string, which the filter removes.
  const cookies = (headers.get('cookie') ?? '').split('; ').filter(Boolean);
  // Only the first equals sign separates name and value: "a=b=c" is shown as a with "b=c". Of the
  // token just its kind appears.
  const told = [
    ['Token', bearerOf(headers)?.kind ?? 'none'],
    ...cookies.map(cookie => [cookie.split('=')[0], cookie.split('=').slice(1).join('=')]),
  ];
  return sitePage({
    language: 'en',
    title: page ? `Links, page ${page}` : 'Links',
    content: html`<ul class="rows">
${linksFrom(url.origin).map(([name, address]) => html`<li><a href="${address}">${name}</a></li>`)}
<li><a href="${PATH}?page=3" target="_blank">A page in a new window</a></li>
</ul>
<h2>What the app told this page</h2>
<dl>${told.map(([name, value]) => html`<dt>${name}</dt><dd>${value}</dd>`)}</dl>`,
  });
};

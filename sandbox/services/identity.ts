/*
 * Plays the log-in service: pages to sign in or register, and an endpoint that trades codes for
 * tokens. A form that succeeds sends the browser back to the app with a code, which the app trades
 * for an access token and a refresh token; the refresh token can later be traded in the same way.
 * People and used codes live in the world, so a registration counts for later log-ins and a code
 * that was traded stays used.
 */
import type {Person} from '../people';
import {form, type Reply, type Route, redirect} from '../route';
import {settingsFor} from '../settings';
import {logInPage, registerPage, strangeRequestPage, type Visit} from '../site/logInPage';
import {toLanguage} from '../site/page';
import {issueToken, isValid, readToken, type TokenKind} from '../tokens';
import type {World} from '../world';

/**
 * The grant type decides both which parameter holds the token and which kind it must be, so a
 * refresh token sent as a code is refused.
 */
const GRANTS: Readonly<Record<string, {field: string; kind: TokenKind}>> = {
  authorization_code: {field: 'code', kind: 'code'},
  refresh_token: {field: 'refresh_token', kind: 'refresh'},
};

/** What the log-in page hands to the app once somebody has signed in. It can be traded once. */
export const issueCode = (world: World, personId: string) => issueToken(world, 'code', personId);

const refused: Reply = {status: 400, json: {error: 'invalid_grant'}};

const POLICY = 'B2C_1A_CUSTOMER_SIGNUPORSIGNIN';
const REDIRECT_URI = 'korbelundapp://auth.code';

/**
 * Every value has to match exactly. The form checks it again when it is posted, because that
 * request brings its own query.
 */
const isFromApp = ({origin, searchParams}: URL) =>
  searchParams.get('p') === POLICY &&
  searchParams.get('client_id') === settingsFor(origin).KORBELUND_CLIENT_ID &&
  searchParams.get('redirect_uri') === REDIRECT_URI &&
  searchParams.get('response_type') === 'code';

/**
 * The locales are separated by spaces, and the first one counts: "nl-NL en" gives "nl-NL".
 */
const visitOf = ({search, searchParams}: URL): Visit => ({
  language: toLanguage(searchParams.get('ui_locales')?.split(' ')[0]),
  query: search,
});

/** Back into the app, with the state that it sent along, if any. */
const handOver = ({searchParams}: URL, result: string) => {
  // An empty state is still sent back as "&state="; only a missing one is left out.
  const state = searchParams.get('state');
  return redirect(`${REDIRECT_URI}/?${result}${state === null ? '' : `&state=${encodeURIComponent(state)}`}`);
};

/** A page for who comes from the app, and what happens to its form. */
const formRoutes = (
  path: string,
  page: typeof logInPage,
  findPerson: (fields: URLSearchParams, email: string, world: World) => Person | undefined,
): Route[] => [
  ['GET', path, ({url}) => (isFromApp(url) ? page(visitOf(url)) : strangeRequestPage(visitOf(url)))],
  [
    'POST',
    path,
    (ask, world) => {
      const {url} = ask;
      if (!isFromApp(url)) return strangeRequestPage(visitOf(url));
      const fields = form(ask);
      // This comes before the search for a person, because on the register page that search would
      // already create the account.
      if (fields.has('cancel')) return handOver(url, 'error=access_denied');
      const person = findPerson(fields, fields.get('email')?.trim().toLowerCase() ?? '', world);
      // Without a person the same page comes back with the fields, which covers a wrong password
      // as well as an address that is taken.
      return person ? handOver(url, `code=${issueCode(world, person.id)}`) : page(visitOf(url), fields);
    },
  ],
];

/**
 * The address arrives trimmed and in lower case, so people have to be stored that way to be found.
 * The password is compared exactly as it was typed.
 */
const logIn = (fields: URLSearchParams, email: string, {people}: World) =>
  people.find(person => person.email === email && person.password === fields.get('password'));

const register = (fields: URLSearchParams, email: string, {people}: World) => {
  // Undefined tells the form to show its page again, and nobody is added.
  if (people.some(person => person.email === email)) return undefined;
  const read = (name: string) => fields.get(name)?.trim() ?? '';
  // The address doubles as the id, so it is also what the tokens of this person name as their
  // holder.
  const person: Person = {
    id: email,
    firstName: read('firstName'),
    lastName: read('lastName'),
    email,
    password: fields.get('password') ?? '',
  };
  people.push(person);
  return person;
};

export const TOKEN_ENDPOINT = '/identity/token';

export const identityRoutes: Route[] = [
  ...formRoutes('/identity/authorize', logInPage, logIn),
  ...formRoutes('/identity/register', registerPage, register),
  [
    'POST',
    TOKEN_ENDPOINT,
    ({url: {searchParams}}, world) => {
      const grant = GRANTS[searchParams.get('grant_type') ?? ''];
      const token = grant && readToken(searchParams.get(grant.field));
      // The scope is a list separated by spaces and must contain "offline_access"; other scopes
      // may stand beside it.
      const isForApp =
        searchParams.get('p') === POLICY &&
        searchParams.get('redirect_uri') === REDIRECT_URI &&
        searchParams.get('scope')?.split(' ').includes('offline_access');
      // The order matters: the serial can be read only once the token is known to be valid.
      // Whatever fails, the reply is the same.
      if (!grant || !isForApp || !isValid(token, grant.kind) || world.usedCodes.includes(token.serial))
        return refused;
      // Only codes are used up. A refresh token is not recorded, so it can be traded again as long
      // as it is valid.
      if (token.kind === 'code') world.usedCodes.push(token.serial);
      return {
        json: {
          access_token: issueToken(world, 'login', token.holder),
          expires_in: world.tokenLifetimes.login,
          refresh_token: issueToken(world, 'refresh', token.holder),
          refresh_token_expires_in: world.tokenLifetimes.refresh,
        },
      };
    },
  ],
];

import {parse, serialize} from 'hono/utils/cookie';
import type {Person} from '../people';
import {type Ask, form, type Route} from '../route';
import {accountPage, readAccount, strangerPage} from '../site/accountPage';
import {isValid, readToken} from '../tokens';
import type {World} from '../world';

const CUSTOMER = 'customer';
const PAGE = '/:tag{(nl|en|fr)-[A-Z][A-Z]}/my-profile';

const findPerson = ({people}: World, text?: string): Person | undefined => {
  const token = readToken(text);
  return isValid(token, 'login') ? people.find(({id}) => id === token.holder) : undefined;
};

/** The app sends its token with the first page only, so the form remembers who came. */
const remember = ({url}: Ask, token: string) => ({
  'set-cookie': serialize(CUSTOMER, token, {path: url.pathname, httpOnly: true, sameSite: 'Strict'}),
});

/** Where customers change what the airline knows of them. */
export const webAccountRoutes: Route[] = [
  [
    'GET',
    PAGE,
    (ask, world) => {
      const token = ask.headers.get('authorization')?.replace('Bearer ', '') ?? '';
      const person = findPerson(world, token);
      const {tag = ''} = ask.params;
      return person ? {...accountPage(tag, person), headers: remember(ask, token)} : strangerPage(tag);
    },
  ],
  [
    'POST',
    PAGE,
    (ask, world) => {
      const {tag = ''} = ask.params;
      const person = findPerson(world, parse(ask.headers.get('cookie') ?? '', CUSTOMER)[CUSTOMER]);
      if (!person) return strangerPage(tag);
      const changes = readAccount(form(ask));
      if (changes) Object.assign(person, changes);
      return accountPage(tag, person, changes ? 'saved' : 'incomplete');
    },
  ],
];

/*
 * Lists who can sign in; the password is that of the first person, so all have to share it.
 */
import {make, note, table} from '../kit.js';

export const people = {
  title: 'Sign in as',
  show: ({people}) => [
    table(people.map(({firstName, lastName, email}) => [`${firstName} ${lastName}`, email])),
    note('The password of all: ', make('code', {}, people[0].password)),
  ],
};

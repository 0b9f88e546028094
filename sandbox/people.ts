/** A customer of the airline, to sign in as. */
export type Person = {id: string; firstName: string; lastName: string; email: string; password: string};

/** For everybody, and open to all: these people do not exist. */
const DEMO_PASSWORD = 'demo-password';

const person = (id: string, firstName: string, lastName: string): Person => ({
  id,
  firstName,
  lastName,
  email: `${id}@example.com`,
  password: DEMO_PASSWORD,
});

export const createPeople = (): Person[] => [
  person('sanne.devries', 'Sanne', 'de Vries'),
  person('bram.jansen', 'Bram', 'Jansen'),
  person('camille.moreau', 'Camille', 'Moreau'),
  person('oliver.hughes', 'Oliver', 'Hughes'),
];

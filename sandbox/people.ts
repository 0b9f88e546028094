/** A customer of the airline, to sign in as. */
export type Person = {
  id: string;
  firstName: string;
  lastName: string;
  email: string;
  password: string;
  gender?: 'Male' | 'Female';
  /** As "yyyy-MM-dd". */
  dateOfBirth?: string;
  phoneNumber?: string;
};

/** For everybody, and open to all: these people do not exist. */
const DEMO_PASSWORD = 'demo-password';

const person = (
  id: string,
  firstName: string,
  lastName: string,
  details?: Pick<Person, 'gender' | 'dateOfBirth' | 'phoneNumber'>,
): Person => ({
  ...details,
  id,
  firstName,
  lastName,
  email: `${id}@example.com`,
  password: DEMO_PASSWORD,
});

export const createPeople = (): Person[] => [
  person('sanne.devries', 'Sanne', 'de Vries', {
    gender: 'Female',
    dateOfBirth: '1990-03-05',
    phoneNumber: '+31 6 12345678',
  }),
  person('bram.jansen', 'Bram', 'Jansen', {
    gender: 'Male',
    dateOfBirth: '1984-11-21',
    phoneNumber: '+31 6 87654321',
  }),
  person('camille.moreau', 'Camille', 'Moreau', {gender: 'Female', dateOfBirth: '1996-08-14'}),
  person('oliver.hughes', 'Oliver', 'Hughes'),
];

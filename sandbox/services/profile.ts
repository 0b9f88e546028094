import {format, parseISO} from 'date-fns';
import type {CustomerProfileJson} from '../../src/trips/shared/customerProfileApi';
import {notFound, type Route} from '../route';
import {envelope, forHolder} from './customerProfile';

/** What the airline knows of a customer, for that customer alone. */
export const profileRoutes: Route[] = [
  [
    'GET',
    '/backend/customer-profile/v3/my/profile',
    forHolder(['login'], (token, _, world) => {
      const person = world.people.find(({id}) => id === token.holder);
      if (!person) return notFound;
      const profile: CustomerProfileJson = {
        firstname: person.firstName,
        lastName: person.lastName,
        gender: person.gender,
        dateOfBirth: person.dateOfBirth && format(parseISO(person.dateOfBirth), 'dd/MM/yyyy'),
        phoneNumber: person.phoneNumber,
        emailAddress: person.email,
      };
      return envelope(world, token, profile);
    }),
  ],
];

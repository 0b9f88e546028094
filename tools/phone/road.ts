import {addDays} from 'date-fns/addDays';
import {nameDay, PASSWORD} from '../../e2e/travellers';
import type {World} from '../../sandbox/world';
import type {Device} from './device';
import type {Traveller} from './traveller';

type Visit = Traveller & {world: World; device: Device};

const NAME = 'Sanne de Vries';

const welcome = async ({press}: Visit) => {
  await press('Accept all');
  for (const page of ['welcome', 'location', 'push-notification'])
    await press(`onboarding-primary-button-${page}`);
};

const logIn = async ({press, site, see}: Visit) => {
  await press('Log in or register');
  await site.fill('E-mail address', 'sanne.devries@example.com');
  await site.fill('Password', PASSWORD);
  await site.press('Log in');
  await see(/^Hi /);
};

const chooseAirport = async ({press, fill}: Visit, field: string, input: string, name: string) => {
  await press(field);
  await fill(input, name);
  await press(new RegExp(`^${name}`));
};

const book = async (visit: Visit) => {
  const {press, site} = visit;
  await press('Search');
  await chooseAirport(visit, 'From, Departure airport', 'departure-search-text-input', 'Amsterdam');
  await chooseAirport(visit, 'To, Destination', 'destination-search-text-input', 'Ibiza');
  await press(/^Passengers/);
  await press('Children: more');
  await press('Children: fewer');
  await press('Done');
  await press('One way');
  await press(/^Depart,/);
  await press(new RegExp(nameDay(addDays(new Date(), 1).toISOString())));
  await press(/^Confirm/);
  await press('Search flights');
  await site.tick('Velko');
  await site.press('Continue');
  await site.fill('First name', 'Sanne');
  await site.fill('Last name', 'de Vries');
  await site.fill('E-mail address', 'sanne.devries@example.com');
  await site.press('Book and pay');
  await press('Go to My trips');
};

const payWithIdeal = async ({press, site}: Visit) => {
  await press('iDEAL');
  await press(/conditions/);
  await press('Continue');
  await site.press('Pay');
  await press('Go to your booking');
};

const addSeat = async ({press}: Visit) => {
  await press('Choose, Seats');
  await press(/Up front, €18/);
  await press(`Choose ${NAME}`);
  await press('Go to payment');
};

const addCabinBag = async ({press}: Visit) => {
  await press('Luggage');
  await press('More about Hand luggage');
  await press('Close');
  await press('Add, Hand luggage');
  await press(NAME);
  await press('Go to payment');
};

const addHoldBag = async ({press}: Visit) => {
  await press('Luggage');
  await press('Add, Hold luggage');
  await press(NAME);
  await press(/^15 kg/);
  await press('Go to payment');
};

const addLounge = async ({press}: Visit) => {
  await press('Lounge');
  await press(/^Add/);
  await press('Continue');
  await press(NAME);
  await press('Continue');
};

const checkIn = async ({press, site}: Visit) => {
  await press('Check in');
  await press('Continue to check-in');
  await site.tick(NAME);
  await site.tick('None of us');
  await site.press('Check in');
  await press('Go to your booking');
};

const showPass = async ({press}: Visit) => {
  await press('View boarding pass');
  await press('Save or share');
  await press('Download as PDF');
  await press(NAME);
  await press('Save');
};

export const walkEverywhere = async (visit: Visit) => {
  await welcome(visit);
  await logIn(visit);
  await book(visit);
  await visit.press('Ibiza');
  await addSeat(visit);
  await payWithIdeal(visit);
  await addCabinBag(visit);
  await payWithIdeal(visit);
  await addHoldBag(visit);
  await payWithIdeal(visit);
  await addLounge(visit);
  await payWithIdeal(visit);
  await checkIn(visit);
  await showPass(visit);
};

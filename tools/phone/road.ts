import {addDays} from 'date-fns/addDays';
import {findBooking, nameDay, PASSWORD} from '../../e2e/travellers';
import type {World} from '../../sandbox/world';
import type {Device} from './device';
import type {Traveller} from './traveller';

type Visit = Traveller & {world: World; device: Device};

const ORIGIN = 'http://127.0.0.1:8686';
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

/** What the script of the bank's page does when it is the traveller's card. */
const proveCard = async ({site}: Visit) => {
  const page = await site.read();
  await site.post(JSON.stringify(page.querySelector('button')?.value));
  await site.follow(page.forms[0]?.dataset.return ?? '');
};

const payWithCard = async (visit: Visit) => {
  const {press, fill} = visit;
  await press('Credit card');
  await press(/conditions/);
  await press('Continue');
  await fill('Card number', '4917654321090004');
  await fill('Name on the card', NAME);
  await press('Expiry year');
  await press('2031');
  await press('Expiry month');
  await press('09');
  await fill('Security code (CVC)', '731');
  await press('Pay');
  await proveCard(visit);
  await press('Go to your booking');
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

const savePass = async ({press, back}: Visit) => {
  await press('View boarding pass');
  await press('Save or share');
  await press('Download as PDF');
  await press(NAME);
  await press('Save');
  await press('Save or share');
  await press(/^Add .*Wallet/);
  await back();
};

/** To one of the trips, and back to their list. */
const visitTrip = async (visit: Visit, place: string, work: () => Promise<void>) => {
  await visit.press('My trips');
  await visit.press(place);
  await work();
  await visit.back();
};

const changeFlight = async ({press, back}: Visit) => {
  await press('Choose another flight');
  await press('Return flight');
  await press('Continue');
  await press(/^Departure .* €0$/);
  await press('Continue');
  await press('Change flight');
  await back();
};

const payWhatIsDue = async (visit: Visit) => {
  await visit.press('Pay now');
  await visit.press('Continue');
  await payWithCard(visit);
};

const lookUp = async ({press, fill, world}: Visit, reference: string) => {
  const {passengers, flights} = findBooking({world}, reference);
  await press('Continue');
  await fill('Booking reference', reference);
  await fill('Last name', passengers[0]?.lastName ?? '');
  await press('Departure date');
  await press(new RegExp(nameDay(flights[0]?.scheduledTimeDeparture ?? '')));
  await press('Continue');
};

/** What stands under "More", up to the log-out. */
const seeMore = async ({press, back, site}: Visit) => {
  await press('More');
  await press(NAME);
  await press('Edit your details');
  await site.press('Save');
  await press('Back');
  await back();
  await press('Frequently asked questions');
  await site.read();
  await press('Back');
  await press('Give feedback');
  await site.fill('Your feedback', 'Boarding was a breeze');
  await site.press('Send');
  await site.post('closed');
  await press('Country and language');
  await press('France, Français');
  await press('Plus');
  await press('Pays et langue');
  await press('The Netherlands, English');
  await press('More');
  await press('Log out');
};

/** Where a start can end before the first page. */
const startAgain = async ({world, restart, press, see}: Visit) => {
  world.remoteConfig.maintenance_mode = true;
  restart();
  await see('We’ll be right back');
  world.remoteConfig.maintenance_mode = false;
  world.updateAction = 'OptionalUpdate';
  restart();
  await press('Not now');
  await press('Continue as a guest');
  await see('Home');
};

export const walkEverywhere = async (visit: Visit) => {
  const {press, back, see, openLink, openMessage} = visit;
  await welcome(visit);
  await logIn(visit);
  await book(visit);
  await press('Ibiza');
  await addSeat(visit);
  await payWithIdeal(visit);
  await addCabinBag(visit);
  await payWithCard(visit);
  await addHoldBag(visit);
  await payWithIdeal(visit);
  await addLounge(visit);
  await payWithIdeal(visit);
  await checkIn(visit);
  await savePass(visit);
  await back();
  await visitTrip(visit, 'Venice', () => changeFlight(visit));
  await visitTrip(visit, 'Faro', () => payWhatIsDue(visit));
  await press('my-trips-add-icon');
  await lookUp(visit, 'DR6H2N');
  await see(/DR6H2N/);
  await back();
  await back();
  await press('Check-in');
  await press('check-in-header-plus-button');
  await lookUp(visit, 'GF3W7B');
  await see(/GF3W7B/);
  await back();
  await back();
  await openMessage({action_type: 'url', action_detail: `${ORIGIN}/destinations/portugal/faro`});
  await visit.site.read();
  await openLink(`${ORIGIN}/en-eu/my-korbelund`);
  await see('My trips');
  await seeMore(visit);
  await startAgain(visit);
};

/*
 * Shows each booking as a card with the three things a guest needs to find it: reference, last
 * name and flight date. The cards are made from `bookings`, the owners come from `people`, and
 * `clockOffset` decides which flight date is offered.
 */
import {button, make, note, resetWorld} from '../kit.js';

/**
 * Formats in UTC, so that the time zone of the browser cannot shift the hour or the day.
 */
const format = (options, moment) =>
  new Intl.DateTimeFormat('en-GB', {...options, timeZone: 'UTC'}).format(new Date(moment));

/** By the clocks of the airport, which the text shows before its offset. */
const describeFlight = ({departureAirportCode, arrivalAirportCode, scheduledTimeDeparture}) => {
  const time = {weekday: 'short', day: 'numeric', month: 'short', hour: '2-digit', minute: '2-digit'};
  // The first 19 characters are the local time without its offset. 2026-07-03T07:15:00+02:00 is
  // read as 07:15 UTC and so shown as 07:15.
  const moment = format(time, `${scheduledTimeDeparture.slice(0, 19)}Z`);
  return make('li', {}, make('b', {}, `${departureAirportCode} – ${arrivalAirportCode}`), ` ${moment}`);
};

/** The app's calendar begins today, so it has to be a flight that is not over. */
const getLookupDate = (flights, moment) => {
  // Takes the first flight that has not landed, or the last one if all have. Out on 10 June and
  // back on 17 June gives 17 June when asked on the 12th. The flights must be in order, and there
  // must be at least one.
  const next = flights.find(({scheduledTimeArrival}) => Date.parse(scheduledTimeArrival) > moment);
  return (next ?? flights.at(-1)).scheduledTimeDeparture.slice(0, 10);
};

const SHOP_STORY = {
  title: 'Booked in the web shop',
  text: 'Bags, seats and the lounge can be added to it as to any other.',
};

const fact = (name, value) => make('div', {}, make('dt', {}, name), make('dd', {}, value));

/**
 * Takes the world first and the booking second, so that `map` can use it.
 */
const card =
  ({people, clockOffset}) =>
  ({reference, passengers, flights, accounts, story = SHOP_STORY}) => {
    const owners = people.filter(({id}) => accounts.includes(id));
    // Goes by the airline's clock, not that of the browser.
    const date = getLookupDate(flights, Date.now() + clockOffset);
    return make(
      'article',
      {},
      make('h4', {}, story.title),
      make('p', {}, story.text),
      make('ul', {}, ...flights.map(describeFlight)),
      make(
        'dl',
        {},
        fact('Reference', reference),
        fact('Last name', passengers[0].lastName),
        fact('Flight date', format({day: 'numeric', month: 'short', year: 'numeric'}, date)),
      ),
      note(
        owners.length
          ? `In the account of ${owners.map(({firstName, lastName}) => `${firstName} ${lastName}`).join(', ')}`
          : 'In nobody’s account',
      ),
    );
  };

export const bookings = {
  title: 'Bookings',
  isWide: true,
  show: world => [
    note(
      'Sign in to see those of an account under My trips. A guest finds any of them by its reference, last name and flight date.',
    ),
    make('div', {className: 'cards'}, ...world.bookings.map(card(world))),
    note('Their times count from the start of the sandbox.'),
    button('Forget everything and start again now', resetWorld),
  ],
};

/*
 * Lays out the control page and keeps it in step with the world. The sections are placed once,
 * under the heading of their group; after that only their bodies are filled anew. A drawing reads
 * the world once and hands that same object to the `show` of each section. It happens at the
 * start, on the `changed` event that a button of the kit sends after its act, and when the page
 * comes back into view.
 */
import {make, readWorld} from './kit.js';
import {airline} from './sections/airline.js';
import {decisions, firebase, snowplow} from './sections/analytics.js';
import {answers} from './sections/answers.js';
import {bookings} from './sections/bookings.js';
import {cards} from './sections/cards.js';
import {clock} from './sections/clock.js';
import {feedback} from './sections/feedback.js';
import {installedApps} from './sections/installedApps.js';
import {kept} from './sections/kept.js';
import {links} from './sections/links.js';
import {messages} from './sections/messages.js';
import {payments} from './sections/payments.js';
import {people} from './sections/people.js';
import {played} from './sections/phone.js';
import {refusals} from './sections/refusals.js';
import {requests} from './sections/requests.js';
import {sessions} from './sections/sessions.js';

/*
 * A section is {title, isWide?, show}, in a file of its own: `show` gets the world and returns what stands
 * under the title. It is called again after each change.
 */
const GROUPS = {
  'What to try': [bookings, people, cards, payments, sessions, links, messages],
  'The airline and the phone': [airline, played, installedApps, clock],
  'What goes wrong': [answers, refusals],
  'What happened': [requests, feedback, kept],
  'What the app tells of its use': [decisions, snowplow, firebase],
};

const FIELDS = 'button, input, select, a, summary';

/**
 * Gives the fixed element of a section, and `draw`, which replaces what stands under its title.
 */
const place = ({title, isWide, show}) => {
  const body = make('div');
  const draw = world => {
    // Who works with the keyboard stays where they are.
    const focused = [...body.querySelectorAll(FIELDS)].indexOf(document.activeElement);
    body.replaceChildren(...show(world));
    // The fields are new elements, so focus goes by place in the list: the third field before is
    // the third after. With fewer fields nothing gets it, and -1 means that the focus was outside
    // this section.
    if (focused >= 0) body.querySelectorAll(FIELDS)[focused]?.focus();
  };
  return {draw, element: make('section', {className: isWide ? 'wide' : ''}, make('h3', {}, title), body)};
};

/**
 * Puts the headings and groups into `main` on the way, and keeps one flat list of places for
 * `drawAll`.
 */
const placed = Object.entries(GROUPS).flatMap(([title, sections]) => {
  const places = sections.map(place);
  const group = make('div', {className: 'group'}, ...places.map(({element}) => element));
  document.querySelector('main').append(make('h2', {}, title), group);
  return places;
});

const drawAll = async () => {
  const world = await readWorld();
  for (const {draw} of placed) draw(world);
};

addEventListener('changed', drawAll);
document.addEventListener('visibilitychange', () => document.hidden || drawAll());
drawAll();

/*
 * Makes push messages and delivers them to the app in the ways a phone can. `write` prepares
 * examples from the present bookings, the select puts one into the text area, and there it can be
 * edited before it is sent. Both elements are made once and outlive each drawing.
 */
import {button, make, note, phone} from '../kit.js';

const {origin} = location;

/**
 * `place` is the index of the flight in the booking, which has to exist: the offers for the
 * holiday need a booking with two flights.
 */
const offer = (offerCategory, {reference, flights}, place) => ({
  action_type: 'app',
  offerCategory,
  bookingReference: reference,
  flightId: flights[place].flightId,
  flightNumber: `${flights[place].carrierCode}${flights[place].flightNumber}`,
});

/** What the airline writes, from the bookings as they are now. */
const write = ({bookings}) => {
  // Falls back on the first booking, so the examples can still be made when a reference is gone.
  const find = wanted => bookings.find(({reference}) => reference === wanted) ?? bookings[0];
  const holiday = find('RT7M4K');
  const [flight] = holiday.flights;
  // `action_parameters` is a text within the message and no JSON: it has single quotes and a comma
  // at the end.
  return {
    'A page of the site': {action_type: 'url', action_detail: `${origin}/destinations/portugal/faro`},
    'My trips': {action_type: 'app', action_detail: 'manage-booking'},
    'The holiday': {
      action_type: 'app',
      action_detail: 'manage-booking/booking-detail',
      action_parameters: `{booking_pnr: '${holiday.reference}', flight_id: '${flight.flightId}',}`,
    },
    'A seat for the holiday': offer('seat_selection', holiday, 0),
    'A hold bag for the holiday': offer('hold_luggage', holiday, 0),
    'A cabin bag for the holiday': offer('cabin_luggage', holiday, 0),
    'A hold bag, but check-in does not know the flight yet': offer('hold_luggage', holiday, 1),
    'A hold bag that everybody has': offer('hold_luggage', find('CN9K4T'), 0),
    'A seat, but check-in is open': offer('seat_selection', find('OW2T9P'), 0),
    'A hold bag in somebody else’s booking': offer('hold_luggage', find('DR6H2N'), 0),
    'Something that is no page': {action_type: 'url', action_detail: 'javascript:alert(1)'},
  };
};

const choice = make('select', {ariaLabel: 'Message'});
const data = make('textarea', {ariaLabel: 'What it holds', rows: 8, spellcheck: false});

/**
 * Reads the text at the moment of the click. The two ids come last and win over any typed by hand.
 * Text that is not JSON throws here, before anything is sent.
 */
const read = () => ({...JSON.parse(data.value), interaction_id: 'sandbox', treatmentID: 'by-hand'});
/**
 * Returns the act for a button, so that `read` waits for the click.
 */
const send = way => () => phone.postMessage({push: {way, data: read()}});

export const messages = {
  title: 'Send a message',
  show: world => {
    const written = write(world);
    const fill = () => {
      data.value = JSON.stringify(written[choice.value], null, 2);
    };
    // Has to be read before the options are replaced, which loses the choice.
    const chosen = choice.value;
    choice.replaceChildren(...Object.keys(written).map(name => make('option', {value: name}, name)));
    if (chosen) choice.value = chosen;
    // Set at each drawing, so that it fills in from the bookings just read.
    choice.onchange = fill;
    // Only an empty text area is filled, so what was edited by hand stays through a drawing.
    if (!data.value) fill();
    return [
      choice,
      data,
      button('Arrives with the app in front', send('foreground')),
      button('Arrives in the background', send('background')),
      button('Tap its notification', send('opened')),
      // The app takes a message that starts it from the name of its window.
      button('Tap it with the app closed', () => open('/', JSON.stringify({data: read()}))),
      note('Offers are for Sanne de Vries, signed in.'),
    ];
  },
};

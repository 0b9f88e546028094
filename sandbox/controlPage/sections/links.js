/*
 * Opens a link in the app, either by a message to the one that is running or in a new window. The
 * field offers examples but takes any text, and is made once so that a drawing does not empty it.
 */
import {button, make, phone} from '../kit.js';

const {origin} = location;
const LINKS = [
  `${origin}/nl-nl/my-korbelund`,
  `${origin}/book-a-flight/flights/search/?ds=AMS&as=FAO&od=1&om=5&oy=2027&ap=2`,
  `${origin}/destinations/portugal/faro`,
  'korbelundapp://payment-result?redirectResult=demo',
  `korbelundapp://booking?paymentUrl=${encodeURIComponent(`${origin}/sandbox/links`)}`,
];

const field = make('input', {type: 'text', ariaLabel: 'Link', value: LINKS[0]});
// `list` can only be read as a property of an input, so `make` cannot set it. It names the id of
// the datalist below.
field.setAttribute('list', 'links');
const choices = make('datalist', {id: 'links'}, ...LINKS.map(value => make('option', {value})));

export const links = {
  title: 'Open a link',
  show: () => [
    field,
    choices,
    button('In the running app', () => phone.postMessage({link: field.value})),
    button('As a fresh start', () => open(field.value, '_blank')),
  ],
};

/*
 * Renders the form for the names and e-mail address of an order's travellers, and turns the
 * submitted fields back into passengers. Both directions rely on the order that `getKinds` gives:
 * the page writes one pair of equally named fields per traveller, and `readPassengers` pairs them
 * again by index. If that returns undefined, the page can be rendered with the same fields, which
 * brings back the input together with an alert.
 */
import {html} from 'hono/html';
import type {Passenger} from '../../bookings';
import type {Party} from '../../fares';
import type {Person} from '../../people';
import type {Flight} from '../../schedule';
import {sitePage} from '../page';
import {getTotal, type Order, toQuery} from './order';
import {placePicture, shopStyles, tripSummary} from './parts';
import type {Speech} from './texts';

type Kind = 'adult' | 'child' | 'infant';

/** Everybody in the order of the form. */
const getKinds = ({adults, children, infants}: Party): Kind[] => [
  ...Array<Kind>(adults).fill('adult'),
  ...Array<Kind>(children).fill('child'),
  ...Array<Kind>(infants).fill('infant'),
];

/** Those who were filled in; nothing as long as a name is missing. Each infant sits with an adult. */
export const readPassengers = (fields: URLSearchParams, party: Party): Passenger[] | undefined => {
  // `getAll` keeps the order of the form, so the same index in both lists means the same
  // traveller. After trimming, a name of spaces only counts as missing.
  const [firstNames, lastNames] = ['firstName', 'lastName'].map(name =>
    fields.getAll(name).map(value => value.trim()),
  );
  const email = fields.get('email')?.trim();
  // The party decides how many people there are, not the fields: a field that did not arrive
  // becomes an empty name and leads to a refusal, and surplus ones are ignored.
  const people = getKinds(party).map((kind, index) => ({
    kind,
    firstName: firstNames?.[index] ?? '',
    lastName: lastNames?.[index] ?? '',
  }));
  if (!email || people.some(({firstName, lastName}) => !firstName || !lastName)) return undefined;
  const infants = people.filter(({kind}) => kind === 'infant');
  return people
    .filter(({kind}) => kind !== 'infant')
    .map(({kind, firstName, lastName}, index) => {
      // The index counts adults and children only, adults first. With 2 adults, 1 child and 1
      // infant, the infant goes to the first adult. This needs a party with no more infants than
      // adults.
      const infant = infants[index];
      return {
        type: kind === 'adult' ? 'Adult' : 'Child',
        firstName,
        lastName,
        ...(index === 0 && {email}),
        ...(infant && {infant: {firstName: infant.firstName, lastName: infant.lastName}}),
      };
    });
};

/**
 * The presence of `fields` marks a refused attempt and turns on the alert.
 */
type Filled = {fields?: URLSearchParams; member?: Person};

/** Where the names go, and the order is placed. What was filled in comes back with a refusal. */
export const travellersPage = (
  order: Order,
  flights: readonly Flight[],
  speech: Speech,
  {fields, member}: Filled,
) => {
  const {text, price} = speech;
  const kinds = getKinds(order.party);
  // After a refusal only the submitted values count, even empty ones. On a fresh form the member's
  // name is filled in for the first traveller alone.
  const getValue = (name: 'firstName' | 'lastName', index: number) =>
    fields ? fields.getAll(name)[index] : index === 0 ? member?.[name] : undefined;
  // The index makes each id unique for its label, while the name repeats for `getAll`. Only the
  // first traveller gets autofill, or the browser could offer the same name for everyone.
  const nameField = (name: 'firstName' | 'lastName', index: number) => {
    const purpose = name === 'firstName' ? 'given-name' : 'family-name';
    return html`<span><label for="${name}${index}">${text(name)}</label>
<input id="${name}${index}" name="${name}" required maxlength="60" autocomplete="${index ? 'off' : purpose}" value="${getValue(name, index) ?? ''}"></span>`;
  };
  // Numbers restart for each kind: with 2 adults and 2 children, the last has index 3 and its kind
  // begins at 2, so it reads "Child 2". Somebody travelling alone gets no number.
  const content = html`${shopStyles}${placePicture(order.to)}
<form method="post">
${tripSummary(flights, speech)}
<p><a href="flights?${new URLSearchParams(toQuery(order)).toString()}">${text('change')}</a></p>
${fields && html`<p role="alert">${text('missing')}</p>`}
<p>${text('names')} ${member && text('account')}</p>
${kinds.map(
  (kind, index) => html`<fieldset>
<legend>${text(kind)}${kinds.length > 1 && ` ${index - kinds.indexOf(kind) + 1}`}</legend>
<div class="names">${nameField('firstName', index)}${nameField('lastName', index)}</div></fieldset>`,
)}
<fieldset><label for="email">${text('email')}</label>
<input id="email" name="email" type="email" required autocomplete="email" value="${fields?.get('email') ?? member?.email ?? ''}"></fieldset>
<div class="bar"><span><small>${text('total')} · ${order.fare}</small><output>${price(getTotal(order))}</output></span>
<button>${text('book')}</button></div>
</form>`;
  return sitePage({language: speech.language, title: text('travellers'), content});
};

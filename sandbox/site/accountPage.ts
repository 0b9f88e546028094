/*
 * Builds the form on which a person changes their details, and reads what it posts. The form has
 * no action, so it goes back to the address it was served from; readAccount turns those fields
 * into a partial person, and accountPage can then be drawn again with an outcome above the form.
 * One set of names ties the parts together: a field's name is also its key in the texts, in the
 * person and in the posted data. strangerPage stands in for the form where there is no person to
 * show.
 */
import {html} from 'hono/html';
import type {Person} from '../people';
import {type Texts, textIn} from '../texts';
import {sitePage} from './page';

/**
 * The keys Female and Male are capitalised because they are also the values of the options, and
 * each option looks up its label by its value.
 */
const TEXTS = {
  title: {nl: 'Je gegevens', en: 'Your details', fr: 'Vos informations'},
  firstName: {nl: 'Voornaam', en: 'First name', fr: 'Prénom'},
  lastName: {nl: 'Achternaam', en: 'Last name', fr: 'Nom'},
  phoneNumber: {nl: 'Telefoonnummer', en: 'Phone number', fr: 'Numéro de téléphone'},
  dateOfBirth: {nl: 'Geboortedatum', en: 'Date of birth', fr: 'Date de naissance'},
  gender: {nl: 'Geslacht', en: 'Gender', fr: 'Sexe'},
  unknown: {nl: 'Zeg ik liever niet', en: 'I’d rather not say', fr: 'Je préfère ne pas répondre'},
  Female: {nl: 'Vrouw', en: 'Female', fr: 'Femme'},
  Male: {nl: 'Man', en: 'Male', fr: 'Homme'},
  save: {nl: 'Opslaan', en: 'Save', fr: 'Enregistrer'},
  saved: {
    nl: 'Opgeslagen. Je kunt deze pagina sluiten.',
    en: 'Saved. You can close this page.',
    fr: 'C’est enregistré. Vous pouvez fermer cette page.',
  },
  incomplete: {
    nl: 'Vul je voornaam en je achternaam in.',
    en: 'Enter your first and last name.',
    fr: 'Indiquez votre prénom et votre nom.',
  },
  stranger: {
    nl: 'Log in de app in om je gegevens te wijzigen.',
    en: 'Log in to the app to change your details.',
    fr: 'Connectez-vous dans l’application pour modifier vos informations.',
  },
} satisfies Record<string, Texts>;

/**
 * Literal names, thanks to "as const", let one name index both TEXTS and a person. Another field
 * needs a text under the same name and a line in readAccount, or its input is dropped.
 */
const FIELDS = [
  {name: 'firstName', type: 'text', autocomplete: 'given-name', isRequired: true},
  {name: 'lastName', type: 'text', autocomplete: 'family-name', isRequired: true},
  {name: 'phoneNumber', type: 'tel', autocomplete: 'tel', isRequired: false},
  {name: 'dateOfBirth', type: 'date', autocomplete: 'bday', isRequired: false},
] as const;

/** What was filled in; nothing as long as a name is missing. */
export const readAccount = (fields: URLSearchParams): Partial<Person> | undefined => {
  // Blank input counts as missing: "  Ann " gives "Ann", while "   " is trimmed to an empty string
  // and becomes undefined.
  const read = (name: string) => fields.get(name)?.trim() || undefined;
  const [firstName, lastName, gender] = ['firstName', 'lastName', 'gender'].map(read);
  if (!firstName || !lastName) return undefined;
  // Optional fields left blank are present with the value undefined, so spreading this over a
  // person clears the old values. A gender other than the two known ones ends up the same way as
  // the empty option.
  return {
    firstName,
    lastName,
    phoneNumber: read('phoneNumber'),
    dateOfBirth: read('dateOfBirth'),
    gender: gender === 'Female' || gender === 'Male' ? gender : undefined,
  };
};

/**
 * The inputs are filled from the person passed in, not from what was posted.
 */
export const accountPage = (tag: string, person: Person, outcome?: 'saved' | 'incomplete') => {
  const language = tag.toLowerCase();
  const say = (name: keyof typeof TEXTS) => textIn(TEXTS[name], language);
  // The html helper escapes the value and leaves out false, so an optional field gets no attribute
  // at all.
  const input = ({name, type, autocomplete, isRequired}: (typeof FIELDS)[number]) =>
    html`<label for="${name}">${say(name)}</label>
<input id="${name}" name="${name}" type="${type}" autocomplete="${autocomplete}" value="${person[name] ?? ''}" ${isRequired && 'required'}>`;
  const option = (value: 'Female' | 'Male') =>
    html`<option value="${value}" ${person.gender === value && 'selected'}>${say(value)}</option>`;
  return sitePage({
    language,
    title: say('title'),
    content: html`${outcome && html`<p role="${outcome === 'saved' ? 'status' : 'alert'}">${say(outcome)}</p>`}
<form method="post">
${FIELDS.map(input)}
<label for="gender">${say('gender')}</label>
<select id="gender" name="gender"><option value="">${say('unknown')}</option>${option('Female')}${option('Male')}</select>
<button>${say('save')}</button>
</form>`,
  });
};

export const strangerPage = (tag: string) => {
  const language = tag.toLowerCase();
  // The status comes after the spread, so that it wins over one from sitePage.
  return {
    ...sitePage({
      language,
      title: textIn(TEXTS.title, language),
      content: html`<p>${textIn(TEXTS.stranger, language)}</p>`,
    }),
    status: 403,
  };
};

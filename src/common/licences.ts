/**
 * Holds the credits for icons, flags, payment marks and fonts as plain rows of text, with the
 * licence names kept in constants that the rows share.
 */
export type Licence = {work: string; owner: string; licence: string; usedFor: string};

/**
 * The type takes any string as a licence, so a misspelt literal would compile; these constants
 * keep the rows alike.
 */
const APACHE = 'Apache 2.0';
const MIT = 'MIT';
const OPEN_FONT = 'SIL Open Font License 1.1';

/** Works of others that the app shows. The full texts lie in `public/licences`. */
export const licences: Licence[] = [
  {work: 'Material Design Icons', owner: 'Pictogrammers', licence: APACHE, usedFor: 'Icons'},
  {work: 'Material Symbols', owner: 'Google', licence: APACHE, usedFor: 'Icons'},
  {work: 'Phosphor Icons', owner: 'Phosphor Icons', licence: MIT, usedFor: 'Icons and social marks'},
  {work: 'flag-icons', owner: 'Panayiotis Lipiridis', licence: MIT, usedFor: 'Flags'},
  {work: 'react-pay-icons', owner: 'Tommy Ljungberg', licence: MIT, usedFor: 'Payment marks'},
  {work: 'Inter', owner: 'The Inter Project Authors', licence: OPEN_FONT, usedFor: 'Texts'},
  {work: 'Outfit', owner: 'The Outfit Project Authors', licence: OPEN_FONT, usedFor: 'Logo'},
];

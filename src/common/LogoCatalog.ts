/*
 * Turns a list of logo names into a lookup whose values start with a small letter, as in
 * "FullLogo" to "fullLogo", and takes the type LogoName from those values.
 */
import {type Catalogue, createCatalogue} from './createCatalogue';

/**
 * Without "as const" the names would widen to string, and a misspelt key would compile.
 */
const LOGOS = [
  'Amex',
  'Bancontact',
  'Cb',
  'Facebook',
  'FacebookBrand',
  'FullLogo',
  'Ideal',
  'IdealWero',
  'Instagram',
  'InstagramBrand',
  'Linkedin',
  'LinkedinBrand',
  'LogoEmblemGreen',
  'LogoEmblemWhite',
  'LogoGreen',
  'LogoStackedGreen',
  'LogoStackedWhite',
  'LogoWhite',
  'LogoWhiteLarge',
  'Mastercard',
  'Pinterest',
  'PinterestBrand',
  'Tiktok',
  'TiktokBrand',
  'KorbelundLogo',
  'Uatp',
  'Visa',
  'Whatsapp',
  'WhatsappBrand',
  'X',
  'XBrand',
  'Youtube',
  'YoutubeBrand',
] as const;

export const LogoCatalog: Catalogue<(typeof LOGOS)[number]> = createCatalogue(LOGOS);

export type LogoName = (typeof LogoCatalog)[keyof typeof LogoCatalog];

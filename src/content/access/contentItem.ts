/** An item of the CMS as its client hands it over; what was asked for decides which elements it has. */
export type KontentAIContentItem = {
  system: {id: string; codename: string; name: string};
  /** By codename, see `getPropertyName`. */
  elements: Readonly<Record<string, KontentAIElement | undefined>>;
};

export type KontentAIElement = {
  value?: string | number | null | readonly (string | KontentAIEntry)[];
  linkedItems?: readonly KontentAIContentItem[];
};

/** A chosen option, a term or a picture. */
export type KontentAIEntry = KontentAIAsset & {codename?: string; name?: string};

export type KontentAIAsset = {
  url?: string;
  type?: string | null;
  width?: number | null;
  height?: number | null;
  /** Cut-outs that the editors prepared. */
  renditions?: Readonly<Record<string, {url?: string} | undefined>> | null;
};

export type KontentAILanguage = {system: {codename: string; name: string}};

const SNIPPET_ELEMENTS = new Set([
  'general_asset_from_bynder__kontent_asset',
  'general_asset_from_bynder__bynder_asset',
  'general_color__color',
  'general_translate__translate_languages',
  'general_booking_product__description',
  'general_booking_product__image',
  'general_booking_product__name',
  'general_booking_product__brief_information',
]);

/** Under which name an element stands in an item: these few have one underscore less than in the CMS. */
export const getPropertyName = (codename: string) =>
  SNIPPET_ELEMENTS.has(codename) ? codename.replace('__', '_') : codename;

import {type IconName, IconsCatalog} from '../../../common/IconsCatalog';

export const ICON_FONT = 'KorbelundIcons';

/** Marks of one colour. They are drawings of the icon font too. */
const LOGO_SHAPES = [
  'facebook',
  'instagram',
  'korbelundEmblem',
  'korbelundStacked',
  'korbelundWide',
  'linkedin',
  'pinterest',
  'tiktok',
  'whatsapp',
  'x',
  'youtube',
] as const;

export type LogoShape = (typeof LOGO_SHAPES)[number];

/** Each name gets the character that draws it, in order, from the given code on. */
const toGlyphs = <Name extends string>(names: readonly Name[], start: number) =>
  Object.fromEntries(names.map((name, index) => [name, String.fromCharCode(start + index)])) as Record<
    Name,
    string
  >;

export const iconGlyphs = toGlyphs<IconName>(Object.values(IconsCatalog), 0xe000);
export const logoGlyphs = toGlyphs(LOGO_SHAPES, 0xf000);

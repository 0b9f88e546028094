// Puts freely licensed typefaces in the place of the commercial ones that the design names.
import {readFileSync, writeFileSync} from 'node:fs';
import {join} from 'node:path';
import subsetFont from 'subset-font';
import {type Names, renameTypeface} from './renameTypeface';

const root = join(__dirname, '..');

const REGULAR = require.resolve('@expo-google-fonts/inter/400Regular/Inter_400Regular.ttf');
const SEMI_BOLD = require.resolve('@expo-google-fonts/inter/600SemiBold/Inter_600SemiBold.ttf');

/** One typeface under all names: texts of both kinds stand in the same form. */
const TYPEFACES: (Names & {file: string; from: string})[] = [
  {
    file: 'Sohne-Buch',
    from: REGULAR,
    family: 'Sohne-Buch',
    style: 'Regular',
    postScript: 'Sohne-Buch',
  },
  {
    file: 'Sohne-Halbfett',
    from: SEMI_BOLD,
    family: 'Sohne-Halbfett',
    style: 'SemiBold',
    postScript: 'Sohne-Halbfett',
  },
  {
    file: 'Nexa-Regular',
    from: REGULAR,
    family: 'Nexa-Regular',
    style: 'Regular',
    postScript: 'Nexa-Regular',
  },
  {
    file: 'Nexa-ExtraBold',
    from: SEMI_BOLD,
    family: 'Nexa-Regular',
    style: 'ExtraBold',
    postScript: 'Nexa-ExtraBold',
  },
];

/** Browsers are told by `public/index.html` which file stands for which name. */
const FOR_BROWSERS = {'Sohne-Buch': REGULAR, 'Sohne-Halbfett': SEMI_BOLD};

/** The letters of every European language in Latin script, punctuation, currencies and a few signs. */
const RANGES = [
  [0x20, 0x7e],
  [0xa0, 0x17f],
  [0x192, 0x192],
  [0x218, 0x21b],
  [0x2c6, 0x2dd],
  [0x300, 0x304],
  [0x1e80, 0x1e85],
  [0x1e9e, 0x1e9e],
  [0x2010, 0x2044],
  [0x20ac, 0x20ac],
  [0x20ba, 0x20ba],
  [0x2122, 0x2122],
  [0x2190, 0x2193],
  [0x2212, 0x2212],
] as const;

const characters = RANGES.flatMap(([first, last]) =>
  Array.from({length: last - first + 1}, (_, index) => String.fromCharCode(first + index)),
).join('');

/** Copyright, licence and its address travel with each file. */
const preserveNameIds = [0, 13, 14];

const build = async () => {
  for (const {file, from, ...names} of TYPEFACES) {
    const typeface = await subsetFont(readFileSync(from), characters, {
      targetFormat: 'sfnt',
      preserveNameIds,
    });
    writeFileSync(join(root, 'assets/fonts', `${file}.ttf`), renameTypeface(typeface, names));
  }
  for (const [file, from] of Object.entries(FOR_BROWSERS)) {
    const typeface = await subsetFont(readFileSync(from), characters, {
      targetFormat: 'woff2',
      preserveNameIds,
    });
    writeFileSync(join(root, 'public/fonts', `${file}.woff2`), typeface);
  }
};

build();

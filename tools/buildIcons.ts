// Draws the icon font, and the logos and flags of several colours, into the project or another folder.
import {mkdirSync, readFileSync, writeFileSync} from 'node:fs';
import {dirname, join} from 'node:path';
import {Readable} from 'node:stream';
import {text} from 'node:stream/consumers';
import {Resvg} from '@resvg/resvg-js';
import subsetFont from 'subset-font';
import svg2ttf from 'svg2ttf';
import {SVGIcons2SVGFontStream} from 'svgicons2svgfont';
import svgpath from 'svgpath';
import {FlagCatalog} from '../src/common/FlagCatalog';
import {IconsCatalog} from '../src/common/IconsCatalog';
import {ICON_FONT, iconGlyphs, type LogoShape, logoGlyphs} from '../src/ui/controls/pictures/glyphNames';
import {defaultProductColors} from '../src/ui/theme/palettes';

const root = join(__dirname, '..');
/**
 * Only the results go here; drawings are read from the project even when another folder is given.
 */
const target = process.argv[2] ?? root;

/**
 * Height in SVG units to which every glyph is scaled. The font is 960 units high, so one grid unit
 * becomes 40 font units.
 */
const GRID = 24;
const UNITS = 960;
/** Pictures are this much finer than the size they are drawn at. */
const PICTURE_SCALE = 4;
const APP_ICON_SIZE = 1024;

/** Where the drawings of each set lie. Of the large ones only those that are used are here. */
const SETS: Record<string, string> = {
  mdi: 'assets/icons/mdi',
  ms: 'assets/icons/ms',
  ph: 'assets/icons/ph',
  own: 'assets/icons',
  logo: 'assets/logos',
};
/**
 * The '..' removes package.json from the resolved path, which leads to the package's own folder.
 */
const FLAGS = join(require.resolve('flag-icons/package.json'), '../flags/4x3');

/**
 * The type demands a drawing for each logo shape. The part before the colon is a key of the sets,
 * the rest a path within it.
 */
const logos: Record<LogoShape, string> = {
  facebook: 'ph:fill/facebook-logo-fill',
  instagram: 'ph:fill/instagram-logo-fill',
  korbelundEmblem: 'logo:korbelund-emblem',
  korbelundStacked: 'logo:korbelund-stacked',
  korbelundWide: 'logo:korbelund-wide',
  linkedin: 'ph:fill/linkedin-logo-fill',
  pinterest: 'ph:fill/pinterest-logo-fill',
  tiktok: 'ph:fill/tiktok-logo-fill',
  whatsapp: 'ph:fill/whatsapp-logo-fill',
  x: 'ph:fill/x-logo-fill',
  youtube: 'ph:fill/youtube-logo-fill',
};

const writeFile = (path: string, content: Uint8Array) => {
  mkdirSync(dirname(path), {recursive: true});
  writeFileSync(path, content);
};

/** The drawing on a grid of its own height: the sets use different ones. */
const read = (drawing: string) => {
  // 'ph:fill/x-logo-fill' leads to assets/icons/ph/fill/x-logo-fill.svg.
  const [set = '', name = ''] = drawing.split(':');
  const svg = readFileSync(join(root, SETS[set] ?? '', `${name}.svg`), 'utf8');
  // Without a viewBox the height becomes 0, which the check below rejects before it can divide.
  const [x = 0, y = 0, width = 0, height = 0] = (/viewBox="([^"]+)"/.exec(svg)?.[1] ?? '')
    .split(' ')
    .map(Number);
  // Takes the first path only, so a drawing must be a single path. The space before d keeps
  // attributes such as id from matching.
  const path = / d="([^"]+)"/.exec(svg)?.[1];
  if (!path || !height) throw new Error(`${drawing} has no path that can be read`);
  // The height decides and the width follows: a viewBox of '0 0 120 30' gives the scale 0.8 and a
  // glyph 96 wide. Moving by -x and -y first brings a viewBox that starts elsewhere to the origin.
  const scale = GRID / height;
  return {
    path: svgpath(path).translate(-x, -y).scale(scale).round(3).toString(),
    width: width * scale,
  };
};

const createGlyph = (name: string, character: string, drawing: string) => {
  const {path, width} = read(drawing);
  const svg = `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${GRID}" viewBox="0 0 ${width} ${GRID}"><path d="${path}"/></svg>`;
  // The font stream expects each glyph as a readable stream with its name and characters in a
  // metadata property.
  return Object.assign(Readable.from([svg]), {metadata: {name, unicode: [character]}});
};

const buildIconFont = async () => {
  const drawings: Record<string, string> = JSON.parse(
    readFileSync(join(root, 'assets/icons/drawings.json'), 'utf8'),
  );
  const font = new SVGIcons2SVGFontStream({
    fontName: ICON_FONT,
    fontHeight: UNITS,
    ascent: UNITS,
    descent: 0,
  });
  // Starts reading before anything is written, so the output is drained as it comes. The promise
  // settles only after the stream has ended, which is why it is awaited further down.
  const svgFont = text(font);
  for (const [key, name] of Object.entries(IconsCatalog)) {
    const drawing = drawings[key];
    // Stops the font from being written with a gap when the catalogue has grown but the drawings
    // have not.
    if (!drawing) throw new Error(`${key} has no drawing in assets/icons/drawings.json`);
    font.write(createGlyph(name, iconGlyphs[name], drawing));
  }
  // The prefix keeps a logo's glyph name apart from an icon of the same name.
  for (const [name, character] of Object.entries(logoGlyphs))
    font.write(createGlyph(`logo-${name}`, character, logos[name as LogoShape]));
  font.end();
  // A fixed date: the same drawings give the same file.
  const ttf = Buffer.from(svg2ttf(await svgFont, {ts: 0, version: 'Version 1.0'}).buffer);
  writeFile(join(target, 'assets/fonts', `${ICON_FONT}.ttf`), ttf);
  // All characters in use, so the subsetting step keeps every glyph and serves to convert the font
  // to woff2.
  const characters = [...Object.values(iconGlyphs), ...Object.values(logoGlyphs)].join('');
  const woff2 = await subsetFont(ttf, characters, {targetFormat: 'woff2'});
  writeFile(join(target, 'public/fonts', `${ICON_FONT}.woff2`), woff2);
};

const drawPicture = (from: string, to: string, width: number, color = 'black') => {
  // A fill on the root is inherited only by shapes that set none, so the colours within a flag or
  // logo remain. White is for the splash logo.
  const drawing = readFileSync(from, 'utf8').replace('<svg', `<svg fill="${color}"`);
  // A width of 34 becomes 136 pixels; the height follows the drawing's proportions.
  const picture = new Resvg(drawing, {
    fitTo: {mode: 'width', value: width * PICTURE_SCALE},
  });
  writeFile(join(target, 'assets', to), picture.render().asPng());
};

/** The emblem on the home screen of a phone, with as much room around it as the viewBox leaves. */
const drawAppIcon = (to: string, viewBox: string, background?: string) => {
  const emblem = readFileSync(join(root, 'assets/logos/korbelund-emblem.svg'), 'utf8');
  // Widening the viewBox shrinks the emblem within the same square without touching its path.
  const drawing = emblem.replace(/viewBox="[^"]*"/, `viewBox="${viewBox}" fill="white"`);
  // Without a background the picture stays transparent.
  const picture = new Resvg(drawing, {background, fitTo: {mode: 'width', value: APP_ICON_SIZE}});
  writeFile(join(target, 'assets', to), picture.render().asPng());
};

const buildPictures = () => {
  for (const name of ['amex', 'bancontact', 'cb', 'ideal', 'ideal-wero', 'mastercard', 'uatp', 'visa'])
    drawPicture(join(root, 'assets/logos', `${name}.svg`), `logos/${name}.png`, 34);
  // Maps the catalogue's names to the file names of the flag package; the rest of the world gets
  // the European flag.
  const flags = {
    [FlagCatalog.Belgium]: 'be',
    [FlagCatalog.France]: 'fr',
    [FlagCatalog.Netherlands]: 'nl',
    [FlagCatalog.RestOfTheWorld]: 'eu',
    [FlagCatalog.UnitedKingdom]: 'gb',
  };
  for (const [name, country] of Object.entries(flags))
    drawPicture(join(FLAGS, `${country}.svg`), `flags/${name}.png`, 24);
  drawPicture(join(root, 'assets/logos/korbelund-wide.svg'), 'splash.png', 200, 'white');
  // 32 units across 1024 pixels make 32 pixels each, so the area from 0 to 24 runs from pixel 128
  // to 896. With 48 units, as for Android, it fills the middle half, 256 to 768.
  drawAppIcon('icon.png', '-4 -4 32 32', defaultProductColors.green.color500);
  // Android lays it on a colour and cuts off a third.
  drawAppIcon('icon-android.png', '-12 -12 48 48');
};

// Not awaited: the pictures are drawn while the font is pending, and neither needs the other's
// files.
buildIconFont();
buildPictures();

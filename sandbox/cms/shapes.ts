import {primitiveColorFactories} from '../../src/ui/theme/palettes';
import {ThemeColorScheme} from '../../src/ui/theme/themeSchemes';

const {brandColors, neutralColors, productColors} = primitiveColorFactories[ThemeColorScheme.light];
export const {green, champagne} = productColors;
export const {white} = neutralColors;
export const {orange} = brandColors;
/** Of the sea, rivers and a clear sky: the airline's own blues are those of ink. */
export const blue = {
  color100: '#DDF1F7',
  color200: '#B2DDEB',
  color300: '#7FC5DC',
  color400: '#4BA8C8',
  color500: '#2A8BB0',
  color600: '#1D7092',
};
/** Of what grows, from hills far away to the tree in front. */
export const leaf = {
  color200: '#B5D8BD',
  color300: '#8AC09A',
  color400: '#5FA67B',
  color500: '#3F8B64',
  color600: '#2B7152',
  color700: '#1D5742',
};
/** Of beaches, rocks and old stone. */
export const sand = {
  color100: '#FFF7EB',
  color200: '#FBEBD3',
  color300: '#F5D9B1',
  color400: '#E9BF88',
  color500: '#D5A066',
  color600: '#B47F4C',
};
/** Of roofs and bricks. */
export const clay = {
  color300: '#FFB499',
  color400: orange,
  color500: '#E4714F',
  color600: '#BD5440',
  color700: '#8C3F37',
};
/** Windows, boats and whatever is dark. */
export const ink = '#1F4656';
/** Takes on some of the wall around it. */
export const pane = `${ink}b8`;
/** Laid over the side that the sun does not reach. */
export const shade = '#1F465624';

export const WIDTH = 1600;
export const HEIGHT = 1000;

export const range = (count: number) => Array.from({length: count}, (_, index) => index);
export const each = <Item>(items: readonly Item[], draw: (item: Item, index: number) => string) =>
  items.map(draw).join('');
export const shape = (color: string, path: string) => `<path fill="${color}" d="${path}"/>`;
export const box = (color: string, x: number, y: number, width: number, height: number, radius = 0) =>
  `<rect fill="${color}" x="${x}" y="${y}" width="${width}" height="${height}" rx="${radius}"/>`;
export const disc = (color: string, x: number, y: number, radius: number) =>
  `<circle fill="${color}" cx="${x}" cy="${y}" r="${radius}"/>`;

export const line = (color: string, width: number, path: string, dashes = '') =>
  `<path fill="none" stroke="${color}" stroke-width="${width}"${dashes && ` stroke-dasharray="${dashes}"`} d="${path}"/>`;
/** Limbs and branches, or dots where a line has no length. */
export const rounded = (lines: string) => `<g stroke-linecap="round" stroke-linejoin="round">${lines}</g>`;
export const roundLine = (color: string, width: number, path: string, dashes = '') =>
  rounded(line(color, width, path, dashes));
/** Doors, windows or the piers of a bridge: round at the top, standing on `y`. */
export const arches = (
  color: string,
  x: number,
  y: number,
  width: number,
  height: number,
  count = 1,
  gap = 0,
) =>
  shape(
    color,
    range(count)
      .map(
        index =>
          `M${x + index * gap} ${y}v${width / 2 - height}a${width / 2} ${width / 2} 0 0 1 ${width} 0V${y}Z`,
      )
      .join(''),
  );
/** Half of it stands on `y`. */
export const dome = (color: string, x: number, y: number, width: number, height: number) =>
  shape(color, `M${x - width / 2} ${y}a${width / 2} ${height} 0 0 1 ${width} 0Z`);

/** Land or water from one side to the other, with a soft edge through the given heights. */
export const wave = (color: string, ...heights: number[]) => {
  const step = WIDTH / (heights.length - 1);
  const curves = heights.slice(1).map((height, index) => {
    const [from = height, x] = [heights[index], index * step];
    return `C${x + step / 2} ${from} ${x + step / 2} ${height} ${x + step} ${height}`;
  });
  return shape(color, `M0 ${heights[0]}${curves.join('')}V${HEIGHT}H0Z`);
};

/** From `y` down to the lower edge. */
export const water = (y: number) =>
  box(blue.color400, 0, y, WIDTH, HEIGHT - y) +
  line(
    '#ffffff80',
    7,
    `M220 ${y + 44}h90M370 ${y + 70}h130M1120 ${y + 60}h130M1010 ${y + 84}h70M1260 ${y + 88}h60`,
  ) +
  wave(blue.color500, y + 130, y + 116, y + 134, y + 114, y + 130);

export const sun = (x: number, y: number) => disc('#FFDFAB', x, y, 80);

export const cloud = (x: number, y: number, size: number, color = white) =>
  [
    box(color, x - size, y - size * 0.3, size * 2, size * 0.6, size * 0.3),
    disc(color, x - size * 0.3, y - size * 0.25, size * 0.42),
    disc(color, x + size * 0.3, y - size * 0.15, size * 0.32),
  ].join('');

/** Parts drawn around 0,0 stand at a place, turned and scaled. */
export const place = (x: number, y: number, parts: string, scale = 1, turn = 0) =>
  `<g transform="translate(${x} ${y}) rotate(${turn}) scale(${scale})">${parts}</g>`;

/** It stands on `y`, below a tiled roof. */
export const house = (x: number, y: number, width: number, height: number, wall: string, roof: string) =>
  box(wall, x, y - height, width, height) +
  box(shade, x, y - height, width * 0.1, height) +
  windows(
    x + width * 0.16,
    y - height + 30,
    3,
    Math.floor((height - 30) / width / 0.36),
    width * 0.28,
    pane,
  ) +
  shape(
    roof,
    `M${x - 10} ${y - height + 6}l${width * 0.2}-${width * 0.28}h${width * 0.6 + 20}l${width * 0.2} ${width * 0.28}Z`,
  );

export const palm = (x: number, y: number, height: number) =>
  line(sand.color600, height * 0.06, `M${x} ${y}q${height * 0.12} ${-height / 2} 0 ${-height}`) +
  place(
    x,
    y - height,
    shape(
      leaf.color600,
      [-1, 1]
        .map(
          side =>
            `M0 6Q${side * 30}-50 ${side * 56} 14Q${side * 26}-16 0 6Q${side * 10}-70 ${side * 44}-46Q${side * 16}-40 0 6Q${side * 20}-6 ${side * 26} 44Q${side * 6} 20 0 6`,
        )
        .join(''),
    ),
    height / 170,
  );

export const cypress = (x: number, y: number, height: number) =>
  shape(
    leaf.color700,
    `M${x} ${y - height}q${height * 0.26} ${height * 0.8} 0 ${height}q${-height * 0.26} ${-height * 0.2} 0 ${-height}Z`,
  );

export const boat = (x: number, y: number) =>
  shape(white, `M${x} ${y - 190}V${y - 20}H${x - 90}Z`) +
  shape(orange, `M${x + 12} ${y - 150}V${y - 20}H${x + 76}Z`) +
  shape(ink, `M${x - 110} ${y}H${x + 100}L${x + 66} ${y + 42}H${x - 76}Z`);

export const parasol = (x: number, y: number) =>
  box(champagne.color900, x - 5, y - 190, 10, 200) +
  shape(white, `M${x - 130} ${y - 170}A130 110 0 0 1 ${x + 130} ${y - 170}Z`) +
  shape(orange, `M${x - 130} ${y - 170}A130 110 0 0 1 ${x - 44} ${y - 272}L${x - 44} ${y - 170}Z`) +
  shape(orange, `M${x + 130} ${y - 170}A130 110 0 0 0 ${x + 44} ${y - 272}L${x + 44} ${y - 170}Z`);

export const tree = (x: number, y: number, size: number) =>
  box(sand.color600, x - size * 0.05, y - size * 0.4, size * 0.1, size * 0.4) +
  disc(leaf.color600, x, y - size * 0.7, size * 0.38) +
  disc(leaf.color500, x + size * 0.08, y - size * 0.76, size * 0.26);

export const pine = (x: number, y: number, size: number) =>
  shape(leaf.color600, `M${x} ${y - size}L${x + size * 0.3} ${y - size * 0.4}H${x - size * 0.3}Z`) +
  shape(leaf.color700, `M${x} ${y - size * 0.7}L${x + size * 0.4} ${y}H${x - size * 0.4}Z`);

/** Rows of dashes: a house with sixty windows is one path. */
export const windows = (x: number, y: number, columns: number, rows: number, gap: number, color: string) =>
  line(
    color,
    gap * 0.65,
    range(rows)
      .map(row => `M${x} ${y + gap * (row * 1.3 + 0.325)}h${gap * (columns - 0.55)}`)
      .join(''),
    `${gap * 0.45} ${gap * 0.55}`,
  );

export const plane = (x: number, y: number, scale: number) =>
  `<g transform="translate(${x} ${y}) scale(${scale})">${[
    shape(green.color300, 'M-20-40L-96-124H-62L76-40Z'),
    shape(green.color500, 'M-300-20L-370-160H-310L-210-20Z'),
    shape(white, 'M-330-30Q-320-52-280-52H210Q300-50 330-4Q300 34 200 36H-200Q-310 20-330-30Z'),
    shape(green.color500, 'M-318 0Q-280 24-200 36H200Q262 36 300 18Q120 22-60 14Q-220 8-318 0Z'),
    box(green.color800, -20, 52, 96, 38, 19),
    shape(green.color300, 'M-50 14L-200 150Q-206 160-190 160H-150L96 26Q106 14 90 14Z'),
    windows(-220, -30, 18, 1, 24, green.color700),
  ].join('')}</g>`;

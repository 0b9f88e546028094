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
  color700: '#165873',
};

export const WIDTH = 1600;
export const HEIGHT = 1000;

export const range = (count: number) => Array.from({length: count}, (_, index) => index);
export const shape = (color: string, path: string) => `<path fill="${color}" d="${path}"/>`;
export const box = (color: string, x: number, y: number, width: number, height: number, radius = 0) =>
  `<rect fill="${color}" x="${x}" y="${y}" width="${width}" height="${height}" rx="${radius}"/>`;
export const disc = (color: string, x: number, y: number, radius: number) =>
  `<circle fill="${color}" cx="${x}" cy="${y}" r="${radius}"/>`;

/** Land or water from one side to the other, with a soft edge through the given heights. */
export const wave = (color: string, ...heights: number[]) => {
  const step = WIDTH / (heights.length - 1);
  const curves = heights.slice(1).map((height, index) => {
    const [from = height, x] = [heights[index], index * step];
    return `C${x + step / 2} ${from} ${x + step / 2} ${height} ${x + step} ${height}`;
  });
  return shape(color, `M0 ${heights[0]}${curves.join('')}V${HEIGHT}H0Z`);
};

export const cloud = (x: number, y: number, size: number, color = white) =>
  [
    box(color, x - size, y - size * 0.3, size * 2, size * 0.6, size * 0.3),
    disc(color, x - size * 0.3, y - size * 0.25, size * 0.42),
    disc(color, x + size * 0.3, y - size * 0.15, size * 0.32),
  ].join('');

export const boat = (x: number, y: number) =>
  shape(white, `M${x} ${y - 190}V${y - 20}H${x - 90}Z`) +
  shape(orange, `M${x + 12} ${y - 150}V${y - 20}H${x + 76}Z`) +
  shape(green.color900, `M${x - 110} ${y}H${x + 100}L${x + 66} ${y + 42}H${x - 76}Z`);

export const parasol = (x: number, y: number) =>
  box(champagne.color900, x - 5, y - 190, 10, 200) +
  shape(white, `M${x - 130} ${y - 170}A130 110 0 0 1 ${x + 130} ${y - 170}Z`) +
  shape(orange, `M${x - 130} ${y - 170}A130 110 0 0 1 ${x - 44} ${y - 272}L${x - 44} ${y - 170}Z`) +
  shape(orange, `M${x + 130} ${y - 170}A130 110 0 0 0 ${x + 44} ${y - 272}L${x + 44} ${y - 170}Z`);

export const tree = (x: number, y: number, size: number) =>
  box(champagne.color900, x - size * 0.06, y - size * 0.4, size * 0.12, size * 0.4) +
  disc(green.color700, x, y - size * 0.72, size * 0.4);

export const pine = (x: number, y: number, size: number) =>
  shape(green.color800, `M${x} ${y - size}L${x + size * 0.3} ${y - size * 0.4}H${x - size * 0.3}Z`) +
  shape(green.color900, `M${x} ${y - size * 0.7}L${x + size * 0.4} ${y}H${x - size * 0.4}Z`);

export const windows = (x: number, y: number, columns: number, rows: number, gap: number, color: string) =>
  range(columns * rows)
    .map(index =>
      box(
        color,
        x + (index % columns) * gap,
        y + Math.floor(index / columns) * gap * 1.3,
        gap * 0.45,
        gap * 0.65,
        3,
      ),
    )
    .join('');

export const plane = (x: number, y: number, scale: number) =>
  `<g transform="translate(${x} ${y}) scale(${scale})">${[
    shape(green.color500, 'M-300-20L-370-160H-310L-210-20Z'),
    shape(white, 'M-330-30Q-320-52-280-52H210Q300-50 330-4Q300 34 200 36H-200Q-310 20-330-30Z'),
    shape(green.color200, 'M-40 6L-190 150H-130L90 6Z'),
    shape(green.color500, 'M-318 0Q-280 24-200 36H200Q262 36 300 18Q120 22-60 14Q-220 8-318 0Z'),
    windows(-220, -30, 18, 1, 24, green.color700),
  ].join('')}</g>`;

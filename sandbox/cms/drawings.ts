/*
 * Draws pictures as SVG from a name such as "sea-12". `draw` splits the name in a motif and a
 * number, and the number decides the sky, the mirroring and, through `toVary`, the small
 * differences in place, size and colour. Each motif is a function that returns its shapes as one
 * string. SVG paints in the order of that string, so what is far away comes first and what stands
 * in front comes last.
 */
import type {Scene} from '../network';
import {isLandmark, landmarks} from './landmarks';
import {momentMotifs} from './momentMotifs';
import {phoneMotifs} from './phoneMotifs';
import {
  arches,
  blue,
  boat,
  box,
  clay,
  cloud,
  disc,
  dome,
  green,
  HEIGHT,
  house,
  ink,
  leaf,
  orange,
  pane,
  parasol,
  pine,
  plane,
  range,
  sand,
  shape,
  sun,
  tree,
  WIDTH,
  wave,
  white,
  windows,
} from './shapes';

/**
 * `MOTIFS` is a record over this union, so a name added here doesn't compile until it has a
 * function that draws it.
 */
type Motif =
  Scene | 'sky' | 'lounge' | keyof typeof phoneMotifs | keyof typeof momentMotifs | keyof typeof landmarks;
/** A motif, or one of its variations: "sea", "sea-12". */
export type Drawing = Motif | `${Motif}-${number}`;

/** The same number between 0 and 1 for the same drawing and place, so that no two towns look alike. */
type Vary = (place: number) => number;

/**
 * Uses places 1 and 2, which puts the sun between 560 and 1040 across and between 210 and 300
 * down.
 */
const sunAt = (vary: Vary) => sun(560 + vary(1) * 480, 210 + vary(2) * 90);

/**
 * The backdrop for most scenes, to be drawn before the rest. It takes places 1 to 4, so the scenes
 * go on from 5: two things with the same place get the same number and move together.
 */
const air = (vary: Vary) =>
  sunAt(vary) + cloud(380 + vary(3) * 260, 200, 90) + cloud(1080 + vary(4) * 180, 300, 70);

const MOTIFS: Record<Motif, (vary: Vary) => string> = {
  ...phoneMotifs,
  ...landmarks,
  ...momentMotifs,
  // The bands of water run from far to near. The boat comes between two of them, so the next band
  // covers whatever of it reaches lower.
  sea: vary =>
    air(vary) +
    wave(leaf.color200, 520, 430 + vary(5) * 60, 500, 440 + vary(6) * 60, 520) +
    wave(blue.color300, 560, 560) +
    boat(700 + vary(7) * 260, 640) +
    wave(blue.color400, 660, 640, 664, 640, 660) +
    wave(blue.color500, 770, 744, 772, 748, 770) +
    wave(sand.color200, 860, 800, 850, 880, 830) +
    parasol(560 + vary(8) * 120, 940),
  island: vary =>
    air(vary) +
    wave(blue.color200, 560, 500, 540, 480 + vary(5) * 40, 560) +
    wave(blue.color300, 620, 620) +
    wave(blue.color400, 740, 720, 744, 724, 740) +
    shape(leaf.color400, 'M240 800Q420 470 800 420T1380 800Z') +
    // From the top down: the houses in front hide those behind.
    [3, 2, 1, 0]
      .flatMap(row =>
        range(6 - row).map(column => {
          // Row 2, column 1 starts at 678 across, plus at most 24, and at 522 down. Houses are 100
          // high and rows 84 apart, so each row covers the foot of the one behind. A row has at
          // most 6 columns, so steps of 9 give each house its own place number. About one house in
          // five is a church, and `vary(9)` shifts which ones. Its dome is drawn before the walls,
          // which hide the lower edge.
          const [x, y] = [430 + row * 62 + column * 124 + vary(row * 9 + column) * 24, 690 - row * 84];
          const isChurch = (row + column * 2 + Math.floor(vary(9) * 3)) % 5 === 0;
          return (
            (isChurch ? dome(blue.color500, x + 54, y, 84, 42) : '') +
            box(column % 2 ? sand.color200 : white, x, y, 108, 100, 6) +
            arches(ink, x + 20 + vary(column + row) * 30, y + 70, 22, 36)
          );
        }),
      )
      .join('') +
    wave(blue.color500, 800, 780, 804, 784, 800) +
    boat(1130 + vary(7) * 90, 930),
  town: vary =>
    air(vary) +
    wave(leaf.color200, 560, 430, 520, 420, 560) +
    wave(leaf.color300, 640, 560, 600, 540, 620) +
    box(sand.color300, 740, 250, 96, 500) +
    shape(clay.color600, 'M726 250L788 110L850 250Z') +
    disc(white, 788, 320, 30) +
    range(11)
      .map(index => {
        // `vary` stays below 1, so the index below runs from 0 to 3: 0.62 gives 2, a white wall.
        // Heights use places 10 to 20 and walls 30 to 40, which keeps a house's colour independent
        // of its height.
        const walls = [sand.color200, clay.color300, white, sand.color300];
        return house(
          60 + index * 136,
          780,
          136,
          210 + vary(index + 10) * 150,
          walls[Math.floor(vary(index + 30) * 4)] ?? white,
          index % 3 ? clay.color500 : clay.color600,
        );
      })
      .join('') +
    wave(blue.color400, 780, 780) +
    wave(blue.color500, 880, 860, 884, 864, 880) +
    boat(480 + vary(7) * 600, 880),
  city: vary =>
    air(vary) +
    range(13)
      .map(index => {
        // Subtracting the height from 800 keeps the foot of each tower at 800, however tall it is.
        const height = 260 + vary(index + 10) * 330;
        return box(blue.color200, index * 126 - 20, 800 - height, 110, height, 8);
      })
      .join('') +
    range(9)
      .map(index => {
        // Heights run from 190 to 490, and the rows of windows follow from them: 190 gives 3 rows,
        // 400 gives 7.
        const [x, height] = [70 + index * 168, 190 + vary(index + 30) * 300];
        const color = [blue.color400, white, clay.color300, sand.color300][index % 4] ?? white;
        return (
          box(color, x, 820 - height, 140, height + 20, 8) +
          windows(x + 22, 846 - height, 3, Math.floor((height - 40) / 48), 37, index % 4 ? pane : white)
        );
      })
      .join('') +
    wave(leaf.color300, 810, 790, 806, 790, 810) +
    range(9)
      .map(index => tree(90 + index * 180 + vary(index) * 60, 880, 130 + vary(index + 50) * 50))
      .join('') +
    wave(leaf.color400, 880, 868, 884, 866, 880),
  mountains: vary =>
    air(vary) +
    [
      [420, 300, blue.color200],
      [1180, 340, blue.color200],
      [800, 190 + vary(5) * 60, blue.color300],
      [260, 460, blue.color400],
      [1340, 440 + vary(6) * 60, blue.color400],
    ]
      .map(([x, top, color]) => {
        // The rows above mix numbers and a colour, so TypeScript sees each value as either.
        // `Number` and `String` settle the type and leave the value as it is. The snow reaches 96
        // to each side at 114 below the peak. The slope of the highest peak, at 190, is about 97
        // wide there, so a peak above that would let the snow stick out.
        const [peak, y] = [Number(x), Number(top)];
        return (
          shape(String(color), `M${peak} ${y}L${peak + 520} 800H${peak - 520}Z`) +
          shape(white, `M${peak} ${y}l96 114l-46-14l-34 40l-34-36l-36 30l-42-20Z`)
        );
      })
      .join('') +
    wave(leaf.color500, 720, 770, 740, 780, 730) +
    range(16)
      .map(index =>
        pine(40 + index * 102 + vary(index) * 50, 800 + vary(index + 20) * 30, 120 + vary(index + 40) * 90),
      )
      .join('') +
    wave(leaf.color300, 830, 816, 832, 818, 830) +
    wave(leaf.color400, 910, 900, 914, 902, 910),
  sky: vary =>
    sunAt(vary) +
    cloud(330, 330, 110) +
    cloud(1300, 240, 90) +
    plane(800, 470 + vary(5) * 60, 1.25) +
    // They reach over the lower edge, so that the picture ends there and not before.
    range(9)
      .map(index =>
        cloud(index * 200, 930 + vary(index) * 40, 250, index % 2 ? blue.color100 : blue.color200),
      )
      .join(''),
  // The view and the plane come first, then the bars of the window over them, then the floor and
  // the furniture.
  lounge: vary =>
    air(vary) +
    wave(leaf.color200, 560, 540, 560) +
    plane(820, 540, 0.8) +
    range(5)
      .map(index => box(ink, index * 396 - 12, 0, 24, 720))
      .join('') +
    box(ink, 0, 690, WIDTH, 24) +
    box(sand.color300, 0, 714, WIDTH, 286) +
    box(green.color600, 500, 560, 300, 200, 60) +
    box(green.color500, 460, 680, 380, 150, 46) +
    box(ink, 500, 830, 16, 60) +
    box(ink, 784, 830, 16, 60) +
    box(orange, 960, 650, 150, 220, 22) +
    box(ink, 1000, 600, 70, 56, 10) +
    box(orange, 1012, 612, 46, 50) +
    tree(1260, 880, 330),
};

const toVary =
  (variation: number): Vary =>
  place => {
    const wide = Math.sin(variation * 127.1 + place * 311.7) * 43758.5453;
    // Keeps the part behind the point. `Math.floor` rounds down for negative numbers too, so -3.25
    // becomes 0.75, where `% 1` would give -0.25 and push shapes out of their range.
    return wide - Math.floor(wide);
  };

const isMotif = (name?: string): name is Motif => name !== undefined && name in MOTIFS;

/** From the top of the sky to the horizon: by day, in the morning, in the evening. */
const SKIES = [
  ['#BFE3EF', '#FFF4E4'],
  ['#FFE8C6', '#FFFAF2'],
  ['#FFCDBA', '#FFF3E4'],
] as const;

/** The asked part of a drawing, or nothing for a name that is none. */
export const draw = (name: string, cut = [0, 0, WIDTH, HEIGHT], width = WIDTH, height = HEIGHT) => {
  // The hyphen parts motif and number, so the name of a motif can't contain one.
  const [motif, number] = name.split('-');
  if (!isMotif(motif)) return undefined;
  // Without a number this is `Number(undefined)`, which is NaN and becomes 0: "sea" and "sea-0"
  // are the same drawing.
  const variation = Number(number) || 0;
  const [top, horizon] = SKIES[variation % SKIES.length] ?? SKIES[0];
  // Odd variations are mirrored, but a landmark has to stay recognisable. The matrix turns x into
  // `WIDTH - x`, so the mirrored drawing still fills the same frame. With three skies, "sea-7"
  // gets the second one and is mirrored, "sea-12" gets the first and is not.
  const mirror = variation % 2 && !isLandmark(motif) ? ` transform="matrix(-1 0 0 1 ${WIDTH} 0)"` : '';
  // `cut` chooses the part to show, in the units of the drawing, while `width` and `height` only
  // set the size at which it appears.
  return [
    `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" viewBox="${cut.join(' ')}">`,
    `<linearGradient id="sky" x2="0" y2="1"><stop stop-color="${top}"/><stop offset=".6" stop-color="${horizon}"/></linearGradient>`,
    `<rect fill="url(#sky)" width="${WIDTH}" height="${HEIGHT}"/>`,
    `<g${mirror}>${MOTIFS[motif](toVary(variation))}</g></svg>`,
  ].join('');
};

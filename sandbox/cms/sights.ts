/*
 * Draws landmarks as strings of SVG, joined from the helpers in shapes. Those with a fixed look
 * are constants built once, when the module loads, so a helper such as `spire` or `column` has to
 * be defined above the constant that calls it. SVG paints in the order of the text: what is joined
 * later covers what came before, and many parts overlap by a few units so that no seam shows. As y
 * grows downwards, whatever rises above the ground has a negative y.
 */
import {
  arches,
  blue,
  box,
  clay,
  disc,
  dome,
  each,
  house,
  ink,
  leaf,
  line,
  orange,
  pane,
  place,
  range,
  rounded,
  sand,
  shade,
  shape,
  tree,
  WIDTH,
  white,
  windows,
} from './shapes';

/*
 * What a traveller knows a place by. Each stands around 0,0 with its feet on 0; the sun is on the right.
 */

const gold = '#FFC62E';

/**
 * `street` takes these in turn, so the sixth house has the first colour again. Its heights repeat
 * after three houses (1, 1.26 and 1.13 times the given one), so the same pair of colour and height
 * returns only after fifteen.
 */
const WALLS = [sand.color200, clay.color300, blue.color200, white, sand.color300];

/** Houses side by side, each a little higher up than the one before when the street climbs. */
export const street = (
  x: number,
  y: number,
  width: number,
  height: number,
  count: number,
  roof: string = clay.color500,
  climb = 0,
) =>
  each(range(count), index =>
    house(
      x + index * width,
      y - index * climb,
      width,
      height * (1 + ((index * 2) % 3) * 0.13),
      WALLS[index % WALLS.length] ?? white,
      roof,
    ),
  );

/** Widths, and paths from one side to the other. */
export const gables = {
  steps: [172, 'h22v-40h26v-40h76v40h26v40h22'],
  neck: [190, 'q60 0 60-90h70q0 90 60 90'],
  bell: [190, 'q55 0 55-90q40-44 80 0q0 90 55 90'],
  crown: [190, 'q55 0 55-90l40-34l40 34q0 90 55 90'],
  point: [190, 'l95-110l95 110'],
} as const;

/**
 * The outline climbs the left wall, follows the gable and drops straight down, so the steps of a
 * gable have to add up to its width and end at the height where they began: 22 + 26 + 76 + 26 + 22
 * = 172. The 130 taken off the height keeps the windows clear of the door: a wall of 500 with a
 * width of 190 gets floor(370 / 190 / 0.36) = 5 rows, which end about 124 above `y`, while the
 * door is 86 high. A wall lower than 130 gets no rows.
 */
export const canalHouse = (
  x: number,
  y: number,
  height: number,
  wall: string,
  [width, gable]: readonly [number, string],
  glass = sand.color100,
) =>
  `<path fill="${wall}" stroke="${sand.color100}" stroke-width="8" d="M${x} ${y}v${-height}${gable}V${y}Z"/>` +
  windows(
    x + width * 0.16,
    y + 30 - height,
    3,
    Math.floor((height - 130) / width / 0.36),
    width * 0.28,
    glass,
  ) +
  box(glass, x + width * 0.4, y - 35 - height, width * 0.2, 34) +
  box(ink, x + width * 0.38, y - 86, width * 0.24, 86);

/**
 * The windows are one dashed line of 310 units: five dashes of 50 and four gaps of 15 fill it
 * exactly, so a longer cabin needs new dashes too. The hull reaches 30 below 0, into the water.
 */
export const tourBoat =
  shape(ink, 'M-240-30H250L210 30H-200Z') +
  box(white, -170, -86, 340, 60, 16) +
  line(blue.color600, 34, 'M-154-58H156', '50 15');

/**
 * `top` is the y of the tip and therefore negative. The foot ends at -40 rather than on the
 * ground, so something drawn later has to cover it, as the front of `unfinishedChurch` does.
 */
const spire = (color: string, x: number, top: number, width: number) =>
  shape(
    color,
    `M${x - width}-40C${x - width} ${top / 2} ${x - width * 0.4} ${top + 60} ${x} ${top}C${x + width * 0.4} ${top + 60} ${x + width} ${top / 2} ${x + width}-40Z`,
  );

/**
 * Each dash is an opening. With a top of -510 the outer rows run from -340 to -210 and hold three,
 * while the middle row starts 50 higher, where the spire is still narrow, and holds four. A top of
 * -380 would leave the outer rows without length.
 */
const openSpire = (x: number, top: number) =>
  spire(sand.color400, x, top, 66) +
  line(
    sand.color600,
    13,
    `M${x - 24} ${top + 170}V-210M${x} ${top + 120}V-210M${x + 24} ${top + 170}V-210`,
    '30 18',
  ) +
  disc(clay.color400, x, top + 4, 15) +
  box(white, x - 6, top - 38, 12, 28);

/** With the crane that has stood beside it for a hundred years. */
export const unfinishedChurch =
  spire(sand.color300, 0, -700, 110) +
  line(ink, 9, 'M330 0V-640M110-598H530M330-640L130-598M330-640L510-598M140-598V-510') +
  openSpire(-225, -510) +
  openSpire(225, -510) +
  openSpire(-78, -594) +
  openSpire(78, -594) +
  shape(sand.color500, 'M-310 0V-160L-225-260L-140-160L0-340L140-160L225-260L310-160V0Z') +
  arches(ink, -265, 0, 80, 170, 2, 450) +
  arches(ink, -65, 0, 130, 240) +
  disc(blue.color300, 0, -274, 20);

/**
 * The undercarriage and wheels come before the body, which hides the upper part of the wheels and
 * leaves only ten units of the long sill showing at each end. Five windows of 58 with gaps of 12
 * take 338 of the 340 units between the doors.
 */
export const tram =
  line(ink, 8, 'M20-300L-50-408') +
  box(ink, -130, -50, 260, 34) +
  disc(ink, -80, -26, 28) +
  disc(ink, 80, -26, 28) +
  box(ink, -266, -74, 532, 18, 6) +
  box(clay.color600, -236, -306, 472, 30, 15) +
  box(gold, -256, -170, 512, 130, 14) +
  box(sand.color100, -256, -286, 512, 122, 14) +
  line(blue.color600, 78, 'M-170-222H170', '58 12') +
  box(blue.color600, -240, -262, 50, 190, 8) +
  box(blue.color600, 190, -262, 50, 190, 8) +
  box(white, -180, -146, 360, 8);

/** Its upper deck goes from one side of the picture to the other. */
export const ironBridge =
  shape(ink, 'M-400 0Q0-700 400 0H340Q0-604-340 0Z') +
  line(blue.color300, 16, 'M-368 0Q0-652 368 0', '5 24') +
  line(
    ink,
    10,
    'M-320-350V-80M-240-350V-200M-160-350V-280M160-350V-280M240-350V-200M320-350V-80M-180-240V-60M-60-300V-60M60-300V-60M180-240V-60',
  ) +
  box(ink, -WIDTH / 2, -364, WIDTH, 24) +
  box(ink, -400, -64, 800, 18) +
  box(sand.color400, -420, -364, 50, 370) +
  box(sand.color400, 370, -364, 50, 370);

/**
 * The barrels end at -30 and the edge of the hull is nowhere lower than -40, so the hull has to
 * come last to hide their feet. They stand 72 apart and are 62 wide, which leaves gaps of 10.
 */
export const barrelBoat =
  line(clay.color700, 10, 'M-20-40V-270') +
  shape(white, 'M-110-262H70Q96-190 70-120H-110Q-84-190-110-262Z') +
  line(clay.color500, 16, 'M-97-212H83M-97-172H83') +
  each(
    [-116, -44, 28, 100],
    x => box(clay.color500, x, -94, 62, 64, 22) + box(sand.color300, x + 26, -94, 9, 64),
  ) +
  shape(clay.color700, 'M-290-96Q-200-40 0-40T280-110Q210 20 60 20H-90Q-220 20-290-96Z');

/**
 * The light storey starts ten above the shaft and is painted over it; the roof then covers its
 * upper edge.
 */
export const campanile =
  box(clay.color300, -28, -230, 56, 230) +
  box(sand.color100, -28, -240, 56, 50) +
  shape(leaf.color300, 'M-36-238L0-334L36-238Z');

/**
 * `arches` counts from the left edge of the first one, so a gap of 260 puts the side doors at -150
 * to -110 and 110 to 150, mirrored around the middle. The small tower on top reaches down to -474,
 * twelve units into the dome that ends at -486.
 */
export const domedChurch =
  box(sand.color100, -190, -210, 380, 210) +
  box(white, -130, -310, 260, 110) +
  windows(-105, -285, 5, 1, 48, pane) +
  each([-166, 166], x => disc(white, x, -226, 42) + disc(sand.color300, x, -226, 20)) +
  dome(blue.color300, 0, -310, 290, 176) +
  box(white, -24, -530, 48, 56) +
  dome(blue.color300, 0, -530, 58, 40) +
  shape(white, 'M-80-170L0-220L80-170V0H-80Z') +
  arches(ink, -40, 0, 80, 130) +
  arches(ink, -150, 0, 40, 90, 2, 260);

/**
 * Painted from back to front: the oar, the man, then the hull, which hides his feet. His striped
 * shirt is one vertical line as wide as his chest: its dashes of 9 with gaps of 11 become four
 * horizontal stripes.
 */
export const gondola =
  line(sand.color500, 8, 'M90-190L-50 60') +
  shape(ink, 'M-22-96H22L16 0H-14Z') +
  box(white, -27, -176, 54, 86, 16) +
  line(clay.color500, 54, 'M0-164V-92', '9 11') +
  line(sand.color600, 14, 'M16-158L50-128L66-144') +
  disc(sand.color600, 0, -196, 20) +
  shape(sand.color100, 'M-38-204H38V-212H20V-230H-20V-212H-38Z') +
  shape(ink, 'M-110-70Q-40 0 120 0Q320 0 390-96L402-50Q340 50 140 50Q-70 50-110-70Z') +
  shape(clay.color500, 'M120 0q0-44 44-44h36v44Z');

/** One sees through it between its legs. */
export const ironTower =
  `<path fill="${clay.color700}" fill-rule="evenodd" d="M-270 0Q-36-250-18-620H18Q36-250 270 0H150Q120-130 0-130T-150 0ZM0-290L-42-206H42ZM0-480L-14-354H14Z"/>` +
  line(clay.color500, 7, 'M-100-158H100M-48-332H48M-14-594H14M-160-50L-100-120M160-50L100-120') +
  line(clay.color700, 22, 'M-128-180H128M-62-332H62') +
  line(clay.color700, 8, 'M0-610V-700');

/**
 * The wing runs on to 140, behind the tower that starts at 80, and its roof ends at 100, so the
 * tower has to be painted after both. The eight columns of windows end near 52, short of the
 * tower.
 */
export const seafrontHotel =
  box(white, -360, -300, 500, 300) +
  windows(-320, -264, 8, 4, 50, blue.color600) +
  shape(clay.color300, 'M-370-296L-330-370H100V-296Z') +
  box(white, 80, -350, 180, 350) +
  box(shade, 80, -350, 24, 350) +
  windows(122, -310, 3, 5, 46, blue.color600) +
  dome(clay.color400, 170, -346, 204, 130) +
  box(white, 152, -494, 36, 30) +
  dome(clay.color400, 170, -492, 44, 34);

/**
 * The dark strip is on the left and the pale, translucent gleam on the right of the dome, in
 * keeping with the sun. The upright on top starts inside the dome, which ends at -478.
 */
export const chapel =
  box(white, -200, -240, 400, 240) +
  box(shade, -200, -240, 40, 240) +
  box(sand.color200, -148, -280, 296, 44) +
  dome(blue.color500, 0, -278, 310, 200) +
  shape('#ffffff30', 'M60-280Q80-400 10-476Q110-460 140-280Z') +
  box(white, -8, -528, 16, 64) +
  box(white, -24, -510, 48, 14) +
  arches(blue.color500, -40, 0, 80, 150);

/**
 * The lower pair of openings lies at -58 to -10 and 10 to 58, so its gap of 68 is the width of 48
 * plus 20 between them.
 */
export const belfry =
  shape(white, 'M-80 0V-220H-50V-270A50 50 0 0 1 50-270V-220H80V0Z') +
  arches(blue.color300, -58, -140, 48, 66, 2, 68) +
  arches(blue.color300, -22, -230, 44, 56);

/**
 * Each `h0` is a line without length that its round ends turn into a dot as wide as the stroke;
 * without `rounded` nothing would show. The leaves come first, so the blossoms lie on them. The
 * bush spreads around 0,0 instead of standing on it.
 */
export const bougainvillea = rounded(
  line(leaf.color500, 76, 'M-90-10h0M40-20h0M-10 40h0M70 20h0') +
    line('#E9709A', 74, 'M-60-20h0M0-14h0M-40 26h0M30 26h0') +
    line('#E9709A', 36, 'M0 66h0'),
);

/** Of a cathedral that was a mosque before. */
export const brickTower =
  box(sand.color400, -105, -430, 210, 430) +
  box(shade, -105, -430, 36, 430) +
  arches(clay.color600, -59, -290, 32, 90, 3, 54) +
  arches(clay.color600, -59, -140, 32, 90, 3, 54) +
  box(sand.color300, -119, -550, 238, 124) +
  arches(ink, -101, -446, 30, 80, 5, 43) +
  box(sand.color500, -119, -438, 238, 12) +
  box(sand.color400, -75, -644, 150, 98) +
  arches(ink, -53, -556, 28, 64, 3, 39) +
  dome(clay.color500, 0, -642, 110, 64) +
  box(ink, -5, -758, 10, 56);

/**
 * Both shapes share the left edge up to the tip. The first goes down the other side, 32 wide in
 * all; the second drops straight from the tip and so shades the left half. The tip adds 60 to the
 * height: 350 ends at -410.
 */
const buttress = (x: number, height: number) => {
  const side = `M${x - 16} 0V${-height}l16-60`;
  return shape(sand.color400, `${side}l16 60V0Z`) + shape(shade, `${side}V0Z`);
};

/**
 * The buttresses stand at -200, -120, -40, 40 and 120 and the windows are centred on -160, -80, 0
 * and 80, halfway between them. Both steps of 80 have to change together.
 */
export const nave =
  box(sand.color300, -200, -330, 400, 330) +
  each(range(5), index => buttress(index * 80 - 200, 350)) +
  arches(pane, -172, -130, 24, 120, 4, 80);

/**
 * The oranges are dots 28 wide, painted over the crown. For a tree of 260 its centre is at -182
 * with a radius of about 99, and they stay within it.
 */
export const orangeTree =
  tree(0, 0, 260) + rounded(line(orange, 28, 'M-50-170h0M40-150h0M-6-240h0M54-215h0M-14-130h0'));

/** Wide at the top, as they were in Knossos. */
const redColumn = (x: number) =>
  shape(clay.color500, `M${x - 42}-408h84l-14 268h-56Z`) +
  shape(shade, `M${x - 42}-408h28l4 268h-18Z`) +
  box(ink, x - 54, -450, 108, 44, 22) +
  box(ink, x - 36, -156, 72, 18);

export const palace =
  box(sand.color400, -320, -470, 640, 330) +
  box(shade, -320, -470, 640, 80) +
  box(sand.color200, -360, -530, 720, 70) +
  each(range(8), index => disc(clay.color500, index * 88 - 308, -495, 20)) +
  box(sand.color400, -360, -464, 720, 14) +
  each([-255, -85, 85, 255], redColumn) +
  shape(sand.color300, 'M-440 0V-140H360V-190H490V-150H600V0Z') +
  line(sand.color500, 7, 'M-440-94H600M-440-48H600') +
  line(sand.color500, 46, 'M-400-71H600', '7 130');

/**
 * Each sail is drawn upright from 0,0, turned by a multiple of 45 degrees and then moved to the
 * hub at -196. Arms of 122 come down to -74, just clear of the door, which is 60 high.
 */
export const windmill =
  shape(sand.color200, 'M-64 0L-50-190H50L64 0Z') +
  shape(shade, 'M-64 0L-50-190H-20V0Z') +
  shape(clay.color500, 'M-66-186L0-262L66-186Z') +
  arches(ink, -16, 0, 32, 60) +
  each(range(8), index =>
    place(0, -196, line(ink, 5, 'M0 0V-122') + shape(white, 'M0-118L50-96L0-14Z'), 1, index * 45),
  );

/**
 * `height` is positive here, unlike the `top` of a spire. The foot comes last, so the grooves and
 * the shade end above it.
 */
const column = (x: number, height: number) =>
  box(sand.color100, x - 34, -height, 68, height) +
  line(shade, 8, `M${x - 18} 0v${-height}M${x} 0v${-height}M${x + 18} 0v${-height}`) +
  box(shade, x - 34, -height, 14, height) +
  box(sand.color200, x - 46, -22, 92, 22);

/** What is left of it. */
export const temple =
  column(0, 530) +
  column(170, 530) +
  column(340, 300) +
  column(510, 170) +
  box(sand.color200, -60, -554, 290, 44) +
  box(sand.color300, -40, -520, 250, 14);

/**
 * The tower is painted over the roof and ends at -170, above the windows that start at -140, so it
 * hides none of them.
 */
export const monastery =
  box(white, -240, -200, 480, 200) +
  box(shade, -240, -200, 30, 200) +
  windows(-160, -140, 6, 1, 62, pane) +
  shape(clay.color500, 'M-264-194L-216-264H216L264-194Z') +
  box(white, 0, -380, 140, 210) +
  arches(blue.color500, 22, -280, 38, 70, 2, 58) +
  shape(clay.color500, 'M-16-374L70-444L156-374Z');

/**
 * The mast and cabin reach ten units below the deck at -120, so the hull has to be painted after
 * them.
 */
export const wreck =
  line(clay.color700, 12, 'M150-110V-300M150-280L0-150') +
  box(clay.color700, -190, -220, 150, 110) +
  windows(-176, -200, 4, 1, 34, sand.color300) +
  box(clay.color700, -130, -290, 50, 80) +
  shape(clay.color600, 'M-320-160L-260 0H230L330-190H210L180-120H-190L-200-150Z') +
  shape(clay.color700, 'M-278-46L-260 0H230L256-46Z');

/**
 * The gallery covers the top of the shaft at -376, and the lantern and its dome overlap in the
 * same way.
 */
export const lighthouse =
  shape(sand.color100, 'M-44 0L-34-376H34L44 0Z') +
  shape(shade, 'M-44 0L-34-376H-14L-20 0Z') +
  box(clay.color500, -54, -394, 108, 22, 6) +
  box(white, -28, -456, 56, 64) +
  box(blue.color500, -14, -444, 28, 40) +
  dome(clay.color500, 0, -454, 76, 46);

/**
 * The snow meets the slopes at -174,-397 and 270,-404, and its upper edge lies three units above
 * the rock so that none shows. A change of the slopes has to move these points too.
 */
export const snowyVolcano =
  shape(clay.color300, 'M-610 0L-50-510Q0-545 50-520L110-528L790 0Z') +
  shape(clay.color400, 'M-610 0L-110-456L-70-340L-150 0Z') +
  shape(white, 'M-174-397L-50-510Q0-548 50-523L110-531L270-404L200-410L140-330L60-410L-10-320L-70-410Z');

/**
 * The lighter face repeats the right edge of the rock point by point, from -10,-440 down to 96,0;
 * both have to change together.
 */
export const stoneFinger =
  shape(
    clay.color600,
    'M-100 0L-62-90L-46-150L-84-250L-66-350L-30-400L-10-440L40-430L76-380L92-290L66-200L34-140L58-70L96 0Z',
  ) +
  shape(clay.color500, 'M-10-440L40-430L76-380L92-290L66-200L34-140L58-70L96 0H20L-10-140L30-280Z') +
  shape(shade, 'M-66-350L-30-400L-10-440L40-430L62-402L88-310L-76-296ZM-68-204L70-210L34-140L-46-150Z');

export const camel =
  shape(
    clay.color700,
    'M-84-70Q-74-110-44-112Q-20-164 8-112Q34-110 48-92Q64-90 70-120L76-160Q96-172 118-150L114-136L96-134Q98-74 62-54L58 0H44L42-50Q10-40-40-50L-44 0H-58L-62-50L-74 0H-88L-82-50Z',
  ) + shape(gold, 'M-50-104Q-20-160 12-104L16-74H-50Z');

/**
 * Round ends add half the stroke, so the trunk reaches 16 below 0.
 */
export const cactus = rounded(line(leaf.color500, 32, 'M0 0V-190M0-60H-60V-130M0-90H60V-160'));

/**
 * The kite is moved, turned and scaled by `place`, but its lines are not: their far ends at
 * 220,-510 and 540,-400 have to follow by hand when it moves. Both start at 96,-196, where the arm
 * ends.
 */
export const kiteSurfer =
  line(ink, 4, 'M96-196L220-510M96-196L540-400') +
  place(
    390,
    -470,
    shape(clay.color500, 'M-190 40Q-20-190 190 40Q10-66-190 40Z') +
      shape(gold, 'M-100-36Q-60-74-20-74L-14-22Q-50-18-80-8ZM80-46Q110-30 130-10L86-6Q66-14 50-18Z'),
    1.1,
    14,
  ) +
  rounded(
    line(ink, 30, 'M-50-140L-20-70L-60-10M-50-140L30-100L70-24') +
      line(clay.color500, 40, 'M-50-144L-84-220') +
      line(sand.color600, 16, 'M-76-220L10-200L96-196') +
      line(white, 18, 'M-130 6L130-14'),
  ) +
  disc(sand.color600, -100, -264, 28) +
  shape(white, 'M-130 0Q-230-10-280-80Q-260 0-310 20Q-210 40-50 12Z');

/**
 * Spans 1600 units, as wide as the picture. The shaded sides and the snow reuse the three peaks,
 * and the snow ends on the ridges: -376,-406 lies between -470,-500 and -300,-330.
 */
export const alps =
  shape(blue.color300, 'M-800-160L-620-380L-470-500L-300-330L0-630L280-360L470-520L640-370L800-260V0H-800Z') +
  shape(
    blue.color400,
    'M-800-160L-620-380L-470-500L-500-340L-380-160ZM0-630L-60-420L0-280L-100-140H-500ZM470-520L420-340L500-140H200Z',
  ) +
  shape(
    white,
    'M-470-500L-376-406L-430-420L-470-370L-510-430L-564-425ZM0-630L120-515L70-520L30-450L-20-510L-70-460L-110-522ZM470-520L566-436L510-444L470-390L430-450L384-448Z',
  );

export const onionTower =
  box(white, -40, -400, 80, 400) +
  box(shade, -40, -400, 16, 400) +
  shape(leaf.color400, 'M-50-396Q-60-460-16-480Q-10-520 0-550Q10-520 16-480Q60-460 50-396Z') +
  disc(ink, 0, -350, 22);

/** On the wall of the town. */
export const cathedral =
  box(sand.color300, -280, -470, 480, 200) +
  line(sand.color400, 16, 'M-280-478H200', '16 14') +
  arches(ink, -240, -350, 24, 80, 6, 76) +
  box(sand.color300, -360, -350, 560, 260) +
  each(range(8), index => buttress(index * 76 - 354, 350)) +
  arches(ink, -328, -140, 24, 150, 7, 76) +
  shape(sand.color400, 'M190-90V-400L280-500L370-400V-90Z') +
  shape(sand.color500, 'M180-90V-440L205-570L230-440V-90ZM330-90V-440L355-570L380-440V-90Z') +
  disc(ink, 280, -370, 36) +
  arches(ink, 246, -90, 68, 160) +
  shape(sand.color500, 'M-560 0L-520-94H520L560 0Z') +
  arches(shade, -470, 0, 60, 70, 10, 100);

/*
 * Draws illustrations for moments of a journey as strings of SVG, in layers from back to front.
 * The small functions at the top draw objects such as a jet, a face or a phone, mostly around 0,
 * 0, and put moves, turns and scales them into a scene. Several scenes share these objects, so a
 * change to one shows up in each picture that uses it. Most scenes start with a round stage, while
 * two fill the whole picture with colour. Where the done badge is used it comes last, on top of
 * the rest.
 */
import {
  blue,
  boat,
  box,
  champagne,
  clay,
  cloud,
  disc,
  green,
  HEIGHT,
  leaf,
  orange,
  parasol,
  pine,
  place,
  range,
  roundLine,
  sand,
  shade,
  shape,
  WIDTH,
  wave,
  white,
} from './shapes';

const PEACH = '#FFE6DA';

/**
 * Width and height are radii, so 104 by 84 draws an oval of 208 by 168.
 */
const oval = (color: string, x: number, y: number, width: number, height: number) =>
  `<ellipse fill="${color}" cx="${x}" cy="${y}" rx="${width}" ry="${height}"/>`;

/** Drawn around its own middle. */
const put = (x: number, y: number, turn: number, scale: number, ...parts: string[]) =>
  place(x, y, parts.join(''), scale, turn);

/** As white as the pages that show it, so that the picture has no edges. */
const stage = (wall: string, floor = wall) =>
  box(white, 0, 0, WIDTH, HEIGHT) +
  disc(wall, 800, 490, 450) +
  shape(floor, 'M419 730A450 450 0 0 0 1181 730Z');

/**
 * The nose points up at turn 0. A turn of 90 therefore flies to the right, and 45 to the upper
 * right.
 */
const jet = (color: string, x: number, y: number, turn: number, scale: number) =>
  put(
    x,
    y,
    turn,
    scale,
    shape(
      color,
      'M0-50C5-50 8-42 8-32V-14L48 14V25L8 12V32L20 42V50L0 44L-20 50V42L-8 32V12L-48 25V14L-8-14V-32C-8-42-5-50 0-50Z',
    ),
  );

/**
 * The check mark is drawn for a radius of 70 and scaled to fit. At 86 the factor is about 1.23,
 * which also thickens its line from 15 to about 18.
 */
const tick = (x: number, y: number, radius: number) =>
  disc(green.color500, x, y, radius) + put(x, y, 0, radius / 70, roundLine(white, 15, 'M-29 3L-8 24L31-21'));

/**
 * The white disc is 18 wider than the tick on it, 104 against 86, and so leaves a ring that sets
 * the badge off from any background.
 */
const done = (x: number, y: number) =>
  disc(shade, x + 8, y + 12, 104) + disc(white, x, y, 104) + tick(x, y, 86);

/**
 * The boarding pass goes first, so that the passport covers most of it. In the bar code, index % 3
 * === 1 picks the wider bars, the second, fifth and eighth. The dark box 14 below the cover gives
 * the passport its thickness. Everything lies around 0, 0, because two scenes place it at
 * different sizes.
 */
const travelPapers = () =>
  put(
    70,
    -60,
    16,
    1,
    box(shade, -120, -330, 290, 600, 30),
    box(white, -140, -350, 290, 600, 30),
    shape(orange, 'M-140-240V-320Q-140-350-110-350H120Q150-350 150-320V-240Z'),
    jet(white, 5, -296, 90, 0.7),
    ...[0, 14, 34, 46, 66, 86, 98, 118, 132, 152].map((bar, index) =>
      box(green.color900, bar - 74, -206, index % 3 === 1 ? 12 : 6, 90),
    ),
  ) +
  box(shade, -204, -156, 420, 560, 40) +
  box(green.color900, -230, -166, 420, 560, 40) +
  box(green.color700, -230, -180, 420, 560, 40) +
  roundLine(green.color800, 10, 'M-186-176V376') +
  disc(sand.color400, 6, 40, 116) +
  disc(green.color700, 6, 40, 102) +
  roundLine(
    sand.color400,
    12,
    'M6-68V148M-102 40H114M-76-30Q6 10 88-30M-76 110Q6 70 88 110M6-68Q-98 40 6 148Q110 40 6-68',
  ) +
  box(sand.color400, -84, 220, 180, 20, 10) +
  box(sand.color400, -54, 264, 120, 20, 10);

/**
 * The eyes are path data and share one stroke with the mouth, so they have to start with an M
 * command. Short vertical lines give open eyes, curves give closed ones.
 */
const face = (eyes: string) =>
  shape(orange, 'M-92-20L-84-122Q-82-130-74-126L-14-84H14L74-126Q82-130 84-122L92-20Z') +
  shape(clay.color500, 'M-72-64L-70-100L-40-78ZM72-64L70-100L40-78Z') +
  oval(orange, 0, 0, 104, 84) +
  roundLine(clay.color500, 12, 'M0-78V-48M-28-72V-54M28-72V-54') +
  oval(PEACH, 0, 36, 46, 34) +
  roundLine(green.color900, 9, `${eyes}M-16 38Q-8 48 0 36Q8 48 16 38`) +
  shape(green.color900, 'M-12 18H12L0 32Z');

/** Travels along, and sits on the given point. */
const cat = (x: number, y: number, scale: number) =>
  put(
    x,
    y,
    0,
    scale,
    roundLine(orange, 36, 'M90-30Q200-40 170-120T190-200'),
    shape(orange, 'M-112 0C-130-180-90-260 0-260S130-180 112 0Z'),
    shape(PEACH, 'M-46-30C-54-140-30-200 0-200S54-140 46-30Z'),
    oval(orange, -46, -8, 48, 24),
    oval(orange, 46, -8, 48, 24),
    roundLine(clay.color500, 8, 'M-56-14V2M-34-14V2M34-14V2M56-14V2'),
    put(0, -310, 0, 1.1, face('M-46-8V4M46-8V4')),
  );

/**
 * The scene keeps the coordinates of a full picture. The inner svg shows the square from 400, 200
 * to 1200, 1000 and shrinks 800 to 284, a factor of 0.355. The point 800, 600 thus lands at 0, -30
 * in the frame, and what falls outside the square is cut off.
 */
const photo = (x: number, y: number, turn: number, air: string, scene: string) =>
  put(
    x,
    y,
    turn,
    1,
    box(shade, -156, -186, 340, 400, 14),
    box(white, -170, -200, 340, 400, 14),
    `<svg x="-142" y="-172" width="284" height="284" viewBox="400 200 800 800">${box(air, 0, 0, WIDTH, HEIGHT)}${scene}</svg>`,
  );

/**
 * The screen runs from -136 to 136 and from -288 to 288, with corners of 38. Whatever is drawn on
 * it has to follow these numbers.
 */
const phone = (screen: string) =>
  box(shade, -136, -286, 316, 620, 56) +
  box(green.color900, -158, -310, 316, 620, 56) +
  box(screen, -136, -288, 272, 576, 38);

/**
 * The green header repeats the rounded corners of the screen: its curve starts at -250, which is
 * 38 below the top at -288.
 */
const phoneWithApp = () =>
  phone(white) +
  shape(green.color500, 'M-136-120V-250Q-136-288-98-288H98Q136-288 136-250V-120Z') +
  jet(white, 0, -200, 45, 1) +
  box(green.color100, -104, -84, 208, 120, 20) +
  box(green.color100, -104, 56, 208, 120, 20) +
  box(orange, -104, 200, 208, 56, 28);

/** For the moments of a journey at which the app has something to say. */
export const momentMotifs = {
  // The receipt and the bank card come before the reader, which covers their inner ends so that
  // they seem to stick out of it. The nine keys fill three columns: key 4 gets column 1 and row 1,
  // so x is -160 + 112 = -48 and y is 6 + 90 = 96. The three coloured keys end the list and so
  // form the bottom row.
  cardReader: () =>
    stage(PEACH) +
    put(
      800,
      500,
      -8,
      1,
      shape(shade, 'M-104-250V-396H146V-250Z'),
      shape(
        white,
        'M-125-250V-410L-100-430L-75-410L-50-430L-25-410L0-430L25-410L50-430L75-410L100-430L125-410V-250Z',
      ),
      box(green.color200, -90, -376, 110, 16, 8),
      box(green.color200, -90, -340, 180, 16, 8),
      box(shade, -104, 240, 250, 190, 24),
      box(orange, -125, 220, 250, 190, 24),
      box(PEACH, -96, 350, 64, 30, 8),
      box(shade, -174, -268, 400, 600, 56),
      box(green.color900, -200, -280, 400, 600, 56),
      box(green.color700, -200, -296, 400, 600, 56),
      box(green.color50, -160, -256, 320, 230, 28),
      tick(0, -141, 84),
      ...[...range(6).map(() => green.color100), orange, sand.color400, green.color400].map((color, key) =>
        box(color, -160 + (key % 3) * 112, 6 + Math.floor(key / 3) * 90, 96, 66, 20),
      ),
    ),
  passport: () => stage(blue.color100) + put(790, 490, -7, 1, travelPapers()) + done(1040, 790),
  // Each hour mark is drawn above the middle and turned by 30 degrees per hour, so hour 3 ends up
  // at 90 degrees, on the right. Hours divisible by 3 get the longer mark. The jet sits at the end
  // of the dotted arc, and its turn of 188 follows the arc downwards.
  clock: () =>
    stage(blue.color100) +
    cloud(500, 690, 90) +
    roundLine(orange, 16, 'M497 645A350 350 0 1 1 1147 540', '1 44') +
    jet(orange, 1145, 560, 188, 1.9) +
    disc(shade, 816, 510, 250) +
    disc(green.color700, 800, 490, 250) +
    disc(white, 800, 490, 208) +
    range(12)
      .map(hour => put(800, 490, hour * 30, 1, box(green.color300, -6, -186, 12, hour % 3 ? 20 : 36, 6)))
      .join('') +
    roundLine(green.color900, 24, 'M800 490V366') +
    roundLine(orange, 24, 'M800 490L888 540') +
    disc(green.color900, 800, 490, 22) +
    done(1010, 770),
  // The cat comes after the back of the seat and before the cushion and armrests, which hide its
  // lower edge and make it sit in the seat. The buckle spans 838 to 922, so its middle is the
  // cat's x of 880.
  seat: () =>
    stage(PEACH, sand.color400) +
    box(green.color200, 380, 170, 250, 340, 115) +
    box(white, 394, 184, 222, 312, 102) +
    box(blue.color200, 416, 206, 178, 268, 82) +
    cloud(505, 410, 60) +
    oval(shade, 880, 880, 330, 24) +
    roundLine(champagne.color800, 22, 'M770 820L730 878H1030L990 820') +
    box(green.color700, 650, 120, 460, 700, 110) +
    box(green.color600, 690, 160, 380, 540, 80) +
    box(champagne.color600, 720, 108, 320, 150, 40) +
    box(champagne.color300, 720, 96, 320, 150, 40) +
    cat(880, 724, 1) +
    roundLine(green.color900, 26, 'M700 640Q880 700 1060 640') +
    box(green.color300, 838, 642, 84, 58, 14) +
    box(green.color700, 640, 700, 480, 140, 50) +
    box(green.color500, 640, 700, 480, 110, 50) +
    box(green.color800, 590, 540, 84, 300, 42) +
    box(green.color800, 1086, 540, 84, 300, 42) +
    done(1130, 800),
  // The orange front is 24 narrower than the box behind it, which leaves a darker strip as the
  // side of the case. The wheels are painted first, so only the part below 830 shows.
  luggage: () =>
    stage(green.color50, green.color100) +
    oval(shade, 800, 850, 340, 26) +
    roundLine(green.color900, 22, 'M640 330V170H810V330') +
    disc(green.color900, 600, 832, 26) +
    disc(green.color900, 850, 832, 26) +
    box(clay.color500, 550, 300, 350, 530, 56) +
    box(orange, 550, 300, 326, 530, 56) +
    roundLine(clay.color500, 12, 'M630 350V780M713 350V780M796 350V780') +
    roundLine(green.color900, 18, 'M960 520Q960 450 1020 450T1080 520') +
    box(green.color800, 880, 500, 290, 348, 90) +
    box(green.color600, 870, 500, 280, 348, 90) +
    box(green.color800, 906, 650, 208, 150, 40) +
    box(green.color500, 906, 640, 208, 150, 40) +
    roundLine(sand.color400, 12, 'M930 680H1090') +
    done(1130, 780),
  // The cat is painted between the open lid and the front of the case, so that it seems to lie
  // inside. Its tail comes last, because it hangs over the front rim.
  openSuitcase: () =>
    stage(PEACH, sand.color400) +
    oval(shade, 800, 872, 390, 28) +
    box(green.color700, 480, 200, 640, 500, 80) +
    box(green.color50, 516, 236, 568, 500, 50) +
    roundLine(green.color300, 26, 'M530 300L1070 640M1070 300L530 640') +
    box(sand.color400, 764, 436, 72, 60, 14) +
    shape(green.color900, 'M450 720L496 640H1104L1150 720Z') +
    shape(orange, 'M660 740C680 560 960 510 1040 740Z') +
    roundLine(clay.color500, 14, 'M900 600Q922 624 914 650M950 622Q968 644 960 668') +
    put(740, 550, -6, 1.35, face('M-62 2Q-46 18-30 2M30 2Q46 18 62 2')) +
    box(green.color800, 430, 706, 740, 164, 50) +
    box(green.color500, 430, 690, 740, 160, 50) +
    roundLine(green.color600, 10, 'M434 740H1166') +
    box(sand.color400, 530, 716, 56, 56, 12) +
    roundLine(green.color900, 22, 'M720 750V776Q720 800 744 800H856Q880 800 880 776V750') +
    roundLine(orange, 40, 'M1000 680Q1078 700 1056 776T990 812'),
  // The third photo overlaps the other two and has to stay last. Objects inside a photo use the
  // coordinates of its scene, not those of this picture.
  photos: () =>
    stage(green.color100) +
    photo(
      590,
      400,
      -12,
      PEACH,
      shape(blue.color400, 'M300 1000L680 380L1060 1000Z') +
        shape(white, 'M680 380L568 562L630 530L676 570L722 530L792 562Z') +
        pine(500, 940, 240) +
        wave(leaf.color300, 860, 900, 860),
    ) +
    photo(
      1020,
      400,
      11,
      blue.color100,
      wave(sand.color400, 800, 760, 820) + put(900, 860, 0, 1.3, parasol(0, 0)),
    ) +
    photo(
      800,
      600,
      -3,
      PEACH,
      disc(sand.color400, 980, 420, 90) +
        wave(blue.color300, 660, 660) +
        put(760, 790, 0, 1.6, boat(0, 0)) +
        wave(blue.color500, 850, 830, 850),
    ),
  // Sand, water and parasol are drawn larger than needed and cut to the shape of the glass. The id
  // of the clip path and the url that refers to it must match. The wooden ends come last and cover
  // the flat edges of the glass at 170 and 830.
  hourglass: () =>
    stage(blue.color100) +
    oval(shade, 800, 880, 300, 22) +
    roundLine(green.color800, 28, 'M590 170V830M1010 170V830') +
    `<clipPath id="glass"><path d="M630 170H970V260C970 400 822 430 822 495S970 590 970 730V830H630V730C630 590 778 560 778 495S630 400 630 260Z"/></clipPath>` +
    `<g clip-path="url(#glass)">${[
      box(PEACH, 0, 0, WIDTH, HEIGHT),
      shape(sand.color400, 'M600 330Q800 370 1000 330V500H600Z'),
      box(blue.color300, 600, 720, 400, 120),
      roundLine(sand.color400, 12, 'M800 480V700'),
      shape(sand.color400, 'M600 830Q740 670 800 670T1000 830Z'),
      put(880, 740, 0, 0.45, parasol(0, 0)),
    ].join('')}</g>` +
    roundLine(white, 18, 'M664 226V290') +
    box(green.color800, 550, 116, 500, 74, 35) +
    box(green.color600, 550, 106, 500, 70, 35) +
    box(green.color800, 550, 816, 500, 74, 35) +
    box(green.color600, 550, 806, 500, 70, 35),
  // The white, light and dark faces of the plane share the nose at 170, -130, and the orange one
  // shares an edge with the white. Move such a point in each path that has it, or the folds come
  // apart.
  paperPlane: () =>
    stage(PEACH) +
    put(650, 560, -9, 1, phoneWithApp()) +
    roundLine(orange, 16, 'M850 780C1010 780 1060 620 960 500', '1 42') +
    put(
      980,
      340,
      0,
      1.15,
      shape(shade, 'M180-100L-180-10L-50 60L-40 160L10 100L80 170Z'),
      shape(green.color300, 'M170-130L-60 20L-46 130L-4 54Z'),
      shape(green.color100, 'M170-130L-20 44L70 140Z'),
      shape(white, 'M170-130L-190-40L-50 20Z'),
      shape(orange, 'M-190-40L-50 20L-10-7L-125-56Z'),
    ),
  // The boxes on the bare screen stand where the finished app has its lower box and button. The
  // paint stops halfway, at y 0, and each drip ends in an arc of half its width: 28 wide gives a
  // radius of 14.
  freshPaint: () =>
    box(blue.color100, 0, 0, WIDTH, HEIGHT) +
    box(sand.color400, 0, 750, WIDTH, 250) +
    cloud(1130, 290, 90) +
    cloud(440, 290, 70) +
    oval(shade, 500, 814, 170, 16) +
    oval(shade, 1120, 812, 120, 14) +
    put(
      800,
      500,
      0,
      0.98,
      phone(champagne.color500),
      box(champagne.color600, -104, 56, 208, 120, 20),
      box(champagne.color600, -104, 200, 208, 56, 28),
      shape(green.color500, 'M-136 0V-250Q-136-288-98-288H98Q136-288 136-250V0Z'),
      shape(
        green.color500,
        'M-112 0H-84V72A14 14 0 0 1-112 72ZM-60 0H-34V44A13 13 0 0 1-60 44ZM64 0H92V90A14 14 0 0 1 64 90Z',
      ),
      jet(white, 0, -170, 45, 1.6),
    ) +
    roundLine(green.color900, 18, 'M990 470H1030V560H1070') +
    roundLine(clay.color500, 30, 'M1070 560L1180 800') +
    box(shade, 620, 444, 372, 80, 26) +
    box(green.color600, 614, 430, 372, 80, 26) +
    box(green.color400, 640, 444, 300, 14, 7) +
    cat(480, 812, 0.95) +
    roundLine(green.color900, 10, 'M1020 700Q1100 600 1180 700') +
    shape(white, 'M1016 700H1184L1170 812H1030Z') +
    oval(champagne.color600, 1100, 700, 84, 22) +
    oval(green.color500, 1100, 704, 70, 16) +
    shape(green.color500, 'M1040 704H1070V756A15 15 0 0 1 1040 756Z'),
  // Both lenses come from one list of x positions, -116 and 116, so they stay alike. The bridge is
  // painted before them, which hides its ends.
  essentials: () =>
    box(PEACH, 0, 0, WIDTH, HEIGHT) +
    put(560, 380, -8, 0.78, travelPapers()) +
    put(1060, 350, 9, 0.86, phoneWithApp()) +
    disc(shade, 1062, 822, 128) +
    disc(white, 1050, 810, 128) +
    disc(champagne.color600, 1052, 814, 84) +
    roundLine(white, 26, 'M1110 760L1150 720') +
    disc(white, 1050, 810, 80) +
    disc('#8C5A3C', 1050, 810, 64) +
    put(
      610,
      840,
      6,
      1,
      roundLine(clay.color500, 18, 'M-150-50H150M-30 0Q0-24 30 0'),
      ...[-116, 116].flatMap(x => [
        oval(shade, x + 8, 14, 98, 78),
        oval(clay.color500, x, 0, 98, 78),
        oval(green.color900, x, 0, 78, 60),
        roundLine(green.color600, 14, `M${x - 36} 10L${x} -30M${x - 4} 20L${x + 26} -14`),
      ]),
    ),
};

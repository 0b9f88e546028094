/*
 * Builds a picture of a destination as one string of SVG, joined from small drawing helpers. Each
 * entry is a function without arguments, so nothing is drawn until a caller picks a code and calls
 * it. SVG paints in the order of the text, so the order of the terms is the order of depth: sky
 * and hills come first, then the sight, then the ground or water that covers its foot. Swapping
 * two terms can therefore hide a sight. Coordinates run from 0 to 1600 across, and y grows
 * downwards.
 */
import {
  blue,
  boat,
  box,
  clay,
  cloud,
  cypress,
  each,
  leaf,
  line,
  palm,
  pane,
  parasol,
  pine,
  place,
  range,
  sand,
  shade,
  shape,
  sun,
  tree,
  WIDTH,
  water,
  wave,
  white,
  windows,
} from './shapes';
import {
  alps,
  barrelBoat,
  belfry,
  bougainvillea,
  brickTower,
  cactus,
  camel,
  campanile,
  canalHouse,
  cathedral,
  chapel,
  domedChurch,
  gables,
  gondola,
  ironBridge,
  ironTower,
  kiteSurfer,
  lighthouse,
  monastery,
  nave,
  onionTower,
  orangeTree,
  palace,
  seafrontHotel,
  snowyVolcano,
  stoneFinger,
  street,
  temple,
  tourBoat,
  tram,
  unfinishedChurch,
  windmill,
  wreck,
} from './sights';

/** Up to the horizon, where it is lighter. */
const sea = (horizon: number) => box(blue.color300, 0, horizon, WIDTH, 200) + water(horizon + 110);

/**
 * What everybody knows of a place, by the code of its airport. All cuts show the middle, from 420 to 1180 and from
 * 220 to 780, and badges hide the left above 360.
 */
export const landmarks = {
  // The houses start in turn 190 and 172 apart, so a new one has to keep that rhythm to leave no
  // hole. They stand on 750, the quay covers 746 to 772, and the water takes over at 772.
  AMS: () =>
    sun(1275, 220) +
    cloud(310, 200, 80) +
    canalHouse(-80, 750, 360, clay.color700, gables.point) +
    canalHouse(110, 750, 380, clay.color500, gables.steps) +
    canalHouse(282, 750, 340, sand.color400, gables.neck, pane) +
    canalHouse(472, 750, 410, clay.color600, gables.steps) +
    canalHouse(644, 750, 370, sand.color300, gables.bell, pane) +
    canalHouse(834, 750, 430, clay.color700, gables.steps) +
    canalHouse(1006, 750, 390, clay.color500, gables.crown) +
    canalHouse(1196, 750, 350, sand.color200, gables.steps, pane) +
    canalHouse(1368, 750, 390, clay.color600, gables.point) +
    canalHouse(1558, 750, 360, sand.color400, gables.bell, pane) +
    box(sand.color500, 0, 746, WIDTH, 26) +
    water(772) +
    place(760, 872, tourBoat),
  // Trees alternate in size by their index: 60 gets 230, 210 gets 190, 370 gets 230. The two front
  // waves come last, so that they lie over the ground line of the church and the trees.
  BCN: () =>
    sun(1290, 330) +
    cloud(310, 240, 80) +
    wave(leaf.color200, 620, 500, 580, 520, 480, 600) +
    place(870, 830, unfinishedChurch) +
    each([60, 210, 370, 1270, 1410, 1560], (x, index) => tree(x, 840, index % 2 ? 190 : 230)) +
    wave(leaf.color400, 820, 810, 826, 810, 820) +
    wave(leaf.color500, 900, 890, 904, 890, 900),
  // The ground, rails and overhead wire climb at one slope: 280 up over 1600 across, which is
  // about 9.9 degrees. The tram is turned by -9.9 to match, and at x 800 the upper rail lies at
  // 912 - 140 = 772, next to the tram's 768. Change the slope in all of these together.
  LIS: () =>
    street(-60, 880, 238, 440, 7, clay.color500, 41) +
    shape(sand.color500, 'M0 836L1600 556V1000H0Z') +
    shape(sand.color300, 'M0 860L1600 580V1000H0Z') +
    line(sand.color600, 8, 'M0 912L1600 632M0 966L1600 686') +
    line(clay.color700, 5, 'M0 446L1600 166') +
    place(800, 768, tram, 1.15, -9.9),
  // The hills and houses on both banks reach down to 710 or 720. The water starts at 700 and is
  // painted over them, which gives one straight waterline, and the bridge and the boat follow on
  // top.
  OPO: () =>
    sun(1275, 200) +
    wave(leaf.color200, 520, 460, 560, 480, 520) +
    shape(leaf.color400, 'M1140 720Q1180 420 1600 340V720Z') +
    street(1210, 570, 100, 130, 5) +
    street(1180, 720, 110, 170, 5) +
    shape(leaf.color500, 'M0 340H260Q400 480 430 720H0Z') +
    street(-40, 710, 150, 70, 3) +
    water(700) +
    place(800, 700, ironBridge) +
    place(790, 850, barrelBoat),
  // The poles are drawn twice along the same path: solid white first, then dashes of 22 with gaps
  // of 22, so white shows through as stripes. Both paths must stay equal.
  VCE: () =>
    sun(1290, 230) +
    place(528, 710, campanile) +
    street(-30, 710, 140, 110, 12) +
    place(960, 710, domedChurch) +
    water(706) +
    line(white, 22, 'M440 640V880M1220 620V870') +
    line(clay.color500, 22, 'M440 640V880M1220 620V870', '22 22') +
    place(610, 800, gondola, 1.2),
  // The trees leave out the stretch between 490 and 1210, where the tower stands at 890. The quay
  // ends at 806 + 24 = 830, exactly where the water begins.
  ORY: () =>
    sun(1275, 300) +
    cloud(310, 290, 80) +
    street(-60, 810, 150, 170, 12, blue.color300) +
    place(890, 810, ironTower) +
    each([40, 190, 340, 490, 1210, 1350, 1490], x => tree(x, 818, 130)) +
    box(sand.color400, 0, 806, WIDTH, 24) +
    water(830),
  // The parasol is made at 0, 0 and then moved and halved by place, so that it shrinks around its
  // own origin. Given its real position first, it would be shifted as well.
  NCE: () =>
    sun(1275, 220) +
    wave(leaf.color200, 480, 360, 440, 360, 440) +
    wave(leaf.color300, 600, 540, 560, 500, 560) +
    place(800, 720, seafrontHotel) +
    box(sand.color300, 0, 706, WIDTH, 40) +
    each([110, 280, 410, 760, 1130, 1290, 1450], x => palm(x, 740, 250)) +
    wave(sand.color200, 742, 738, 746, 742) +
    each([590, 900], x => place(x, 826, parasol(0, 0), 0.5)) +
    wave(blue.color300, 850, 836, 860, 840) +
    wave(blue.color400, 910, 920, 900, 916),
  // The outline of the large cliff turns inwards between about 720 and 1010 and so leaves an arch,
  // through which the sea painted before it shows. The darker band bends around the same opening.
  // The boat at 850 floats inside it, so moving the arch means moving the boat.
  FAO: () =>
    sun(1275, 170) +
    sea(550) +
    shape(sand.color400, 'M380 740L394 520Q430 480 470 520L490 740Z') +
    shape(leaf.color400, 'M392 530Q430 470 472 530Z') +
    shape(
      sand.color400,
      'M560 760L590 420Q570 300 700 290L920 300L1100 250L1600 230V840H1010Q1020 620 960 540Q860 430 780 540Q720 640 720 760Z',
    ) +
    shape(
      sand.color500,
      'M572 620L588 440Q700 480 880 440T1600 440V520Q1300 560 1000 560Q860 430 770 560Q640 560 572 620Z',
    ) +
    shape(leaf.color400, 'M584 380Q580 296 700 286L920 296L1100 246L1600 220V290L1100 330L900 350L700 340Z') +
    wave(sand.color200, 940, 920, 830, 790, 780) +
    boat(850, 730),
  // Built from the back to the front, with each terrace painted after the chapel that stands on
  // it. The terraces start at the y of their chapel, 800 and 930, and run down to 1000, so no gap
  // opens below them.
  JTR: () =>
    sun(1275, 290) +
    wave(blue.color200, 500, 460, 480, 510, 556) +
    sea(550) +
    shape(clay.color600, 'M300 1000Q380 850 520 800L1600 640V1000Z') +
    place(1200, 640, belfry) +
    box(sand.color200, 1060, 560, 330, 440) +
    box(white, 1330, 500, 300, 500) +
    windows(1380, 560, 3, 1, 80, blue.color500) +
    place(900, 800, chapel) +
    box(sand.color100, 740, 800, 860, 200) +
    box(sand.color300, 740, 800, 860, 14) +
    place(615, 930, chapel, 0.72) +
    box(sand.color200, 440, 930, 350, 70) +
    place(1090, 810, bougainvillea),
  SVQ: () =>
    sun(1275, 220) +
    cloud(310, 270, 80) +
    street(-60, 870, 160, 190, 11) +
    place(570, 870, nave) +
    place(845, 910, brickTower) +
    wave(sand.color200, 860, 852, 866, 852) +
    each([60, 330, 560, 1110, 1320, 1550], x => place(x, 900, orangeTree)),
  // The trees grow by 30 with their index, which gives 200, 230 and 260 from left to right.
  HER: () =>
    sun(1275, 190) +
    wave(blue.color200, 480, 320, 420, 280, 460) +
    wave(leaf.color300, 620, 540, 580, 540, 600) +
    place(800, 800, palace) +
    wave(leaf.color400, 800, 780, 796, 780) +
    each([250, 400, 1330], (x, index) => tree(x, 840, 200 + index * 30)) +
    wave(leaf.color500, 890, 876, 890, 876),
  // The wall covers 726 to 792 and the water starts at 790, so they overlap by 2 and no seam
  // shows.
  RHO: () =>
    sun(1275, 190) +
    wave(blue.color200, 500, 470, 440, 520, 500) +
    box(blue.color300, 0, 560, WIDTH, 440) +
    each([450, 800, 1150], x => place(x, 730, windmill, 1.4)) +
    box(sand.color400, 0, 726, WIDTH, 66) +
    box(sand.color600, 0, 755, WIDTH, 6) +
    water(790) +
    place(900, 900, boat(0, 0), 0.7),
  // The small chapel follows the rock and its greenery, because it stands on top of them. The sand
  // comes last and runs in front of the temple.
  KGS: () =>
    sun(1310, 200) +
    wave(blue.color200, 540, 480, 500, 450, 520) +
    sea(550) +
    shape(sand.color500, 'M310 710L370 650L800 640L860 710Z') +
    shape(leaf.color400, 'M350 670Q380 610 470 600Q520 510 620 530Q720 520 760 610Q810 620 830 670Z') +
    place(600, 544, chapel, 0.33) +
    place(940, 850, temple) +
    wave(sand.color300, 980, 940, 840, 830, 840),
  // The cypresses on the islet alternate between 190 and 230. The causeway ends at x 1080, which
  // leaves open water for the boat at 1150.
  CFU: () =>
    sun(1290, 200) +
    wave(leaf.color200, 460, 400, 480, 390, 440) +
    box(blue.color300, 0, 540, WIDTH, 200) +
    shape(leaf.color500, 'M920 660Q990 460 1140 440T1380 660Z') +
    each([1010, 1080, 1150, 1220, 1290], (x, index) => cypress(x, 560, 190 + (index % 2) * 40)) +
    water(640) +
    place(740, 760, monastery) +
    box(sand.color400, 0, 754, 1080, 36) +
    cypress(545, 758, 260) +
    boat(1150, 840),
  // The sun stands at 960 because the right cliff would cover it at the usual 1275. The far cliff
  // is painted first, and the two near ones overlap its sides. One path holds the six shaded faces
  // as separate closed pieces.
  ZTH: () =>
    sun(960, 250) +
    shape(sand.color200, 'M340 760V330L620 300L760 350L1000 320L1300 340V760Z') +
    shape(leaf.color300, 'M340 330L620 290L760 340L1000 310L1300 330V370L1000 350L760 384L620 336L340 380Z') +
    shape(sand.color100, 'M0 150L330 190L470 330L540 520L600 740H0Z') +
    shape(leaf.color400, 'M0 130L330 176L486 340L470 370L320 250L0 210Z') +
    shape(sand.color300, 'M1600 110L1290 180L1180 330L1110 540L1080 740H1600Z') +
    shape(leaf.color400, 'M1600 90L1290 166L1164 340L1184 366L1300 240L1600 180Z') +
    shape(
      shade,
      'M120 230L170 480L130 740H60L90 480ZM330 270L390 560L380 740H310L350 520ZM1290 250L1250 520L1290 740H1210L1200 520ZM1480 210L1500 470L1460 740H1390L1440 440ZM700 370L720 740H660ZM900 350L930 740H850Z',
    ) +
    wave(white, 740, 680, 660, 680, 740) +
    place(810, 760, wreck, 1, -4) +
    wave(blue.color200, 800, 770, 764, 770, 800) +
    wave(blue.color300, 856, 830, 824, 830, 856) +
    wave(blue.color400, 930, 906, 900, 906, 930),
  // Both darker slopes repeat a curve of the dune next to them, such as 520 640 to 900 800, so
  // light and shade meet along the crest without a gap. Change such a curve in both paths.
  LPA: () =>
    sun(1275, 290) +
    box(blue.color300, 0, 500, WIDTH, 240) +
    wave(blue.color400, 570, 560, 574, 562, 570) +
    palm(780, 720, 240) +
    place(940, 720, lighthouse) +
    palm(1090, 740, 280) +
    shape(sand.color400, 'M0 600Q260 560 480 650T900 680T1300 640T1600 590V1000H0Z') +
    shape(sand.color300, 'M0 820Q300 700 520 640Q620 760 900 800T1600 700V1000H0Z') +
    shape(sand.color500, 'M520 640Q620 760 900 800Q700 830 560 800Q600 720 520 640Z') +
    shape(sand.color200, 'M0 900Q500 960 860 830Q1000 930 1600 860V1000H0Z') +
    shape(sand.color400, 'M860 830Q1000 930 1600 860V900Q1100 980 900 940Q920 880 860 830Z'),
  // Nine clouds, 210 apart and alternating between y 690 and 730, run from 0 to 1680, past the
  // right edge. With the white box they hide the foot of the volcano.
  TFS: () =>
    sun(1330, 230) +
    place(820, 760, snowyVolcano) +
    each(range(9), index => cloud(index * 210, 690 + (index % 2) * 40, 190)) +
    box(white, 0, 700, WIDTH, 100) +
    wave(sand.color500, 800, 740, 770, 730, 760) +
    place(560, 810, stoneFinger) +
    pine(1010, 850, 260) +
    pine(1140, 870, 210) +
    wave(sand.color400, 850, 836, 850, 836) +
    wave(sand.color300, 930, 910, 930, 912),
  // The darkest slope repeats the left edge of the mountain, 240 740 to 610 310 to 700 346, and so
  // becomes its shaded side. The two sagging lines run between the camels and are painted before
  // them.
  ACE: () =>
    sun(1275, 200) +
    shape(clay.color400, 'M900 720L1190 420L1260 444L1330 420L1620 720Z') +
    shape(clay.color500, 'M240 740L610 310L700 346L790 306L1190 740Z') +
    shape(clay.color600, 'M240 740L610 310L700 346L640 500L560 740Z') +
    wave(clay.color700, 720, 690, 716, 690, 700) +
    line(clay.color700, 5, 'M600 540Q660 620 720 610M890 540Q950 620 1010 610') +
    each([480, 780, 1080], x => place(x, 730, camel, 1.3)) +
    wave('#4A4148', 742, 718, 736, 718, 740) +
    wave('#3B343A', 850, 830, 860, 820, 850) +
    place(170, 900, cactus) +
    place(1330, 880, cactus, 1.1) +
    place(1480, 930, cactus, 0.8),
  FUE: () =>
    sun(1300, 230) +
    wave(sand.color400, 500, 430, 500, 420, 490) +
    wave(sand.color300, 540, 520, 490, 530, 500) +
    box(blue.color200, 0, 550, WIDTH, 450) +
    wave(blue.color300, 640, 630, 644, 630) +
    wave(blue.color400, 760, 740, 770, 740) +
    place(670, 800, kiteSurfer, 0.92) +
    wave(sand.color200, 930, 900, 910, 880),
  // Seventeen pines, 100 apart, run from 0 to 1600. With sixteen the row would stop at 1500, short
  // of the right edge.
  INN: () =>
    sun(1290, 290) +
    place(800, 850, alps) +
    wave(leaf.color500, 620, 590, 610, 580, 620) +
    each(range(17), index => pine(index * 100, 650, 120)) +
    place(1100, 820, onionTower) +
    street(-70, 810, 170, 170, 10) +
    box(sand.color400, 0, 806, WIDTH, 24) +
    water(830),
  PMI: () =>
    sun(1290, 200) +
    wave(leaf.color200, 560, 520, 480, 500, 540) +
    place(800, 800, cathedral) +
    each([130, 270, 1300, 1430], (x, index) => palm(x, 810, 260 + (index % 2) * 40)) +
    box(sand.color300, 0, 796, WIDTH, 18) +
    water(814) +
    place(700, 900, boat(0, 0), 0.8),
};

/**
 * Narrows the type, so that a caller can use the name as a key of the landmarks after a true
 * answer. Case counts: AMS is found, ams is not.
 */
export const isLandmark = (name: string): name is keyof typeof landmarks => name in landmarks;

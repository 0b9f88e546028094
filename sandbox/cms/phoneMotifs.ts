/*
 * Draws two pictures that go with questions on the phone, each as a string of SVG layered from
 * back to front. Both are functions that take no input and give the same picture on each call.
 * Roads and water lie below the markers on the map, and the notification lies above the phone.
 */
import {
  blue,
  box,
  champagne,
  cloud,
  disc,
  green,
  HEIGHT,
  leaf,
  orange,
  plane,
  range,
  roundLine,
  shade,
  shape,
  sun,
  WIDTH,
  white,
} from './shapes';

/**
 * The tip touches x, y and the rest rises above it in proportion to size. With y 620 and size 260,
 * the middle of the head lies at 620 - 247 = 373.
 */
const pin = (x: number, y: number, size: number) =>
  shape(
    shade,
    `M${x - size * 0.4} ${y}a${size * 0.4} ${size * 0.1} 0 1 0 ${size * 0.8} 0a${size * 0.4} ${size * 0.1} 0 1 0 ${-size * 0.8} 0Z`,
  ) +
  shape(
    orange,
    `M${x} ${y}C${x - size * 0.2} ${y - size * 0.5} ${x - size * 0.5} ${y - size * 0.6} ${x - size * 0.5} ${y - size * 0.95}A${size * 0.5} ${size * 0.5} 0 0 1 ${x + size * 0.5} ${y - size * 0.95}C${x + size * 0.5} ${y - size * 0.6} ${x + size * 0.2} ${y - size * 0.5} ${x} ${y}Z`,
  ) +
  disc(white, x, y - size * 0.95, size * 0.2);

/** An airport on a map. */
const airfield = (x: number, y: number) =>
  disc(white, x, y, 62) + disc(green.color700, x, y, 50) + plane(x + 4, y + 2, 0.115);

/** What goes with a question that the phone asks. */
export const phoneMotifs = {
  // Both dotted routes start at 800, 590, just above the tip of the pin, which is painted last and
  // covers that start.
  map: () =>
    box(blue.color200, 0, 0, WIDTH, HEIGHT) +
    shape(
      champagne.color300,
      'M0 0H1180C1130 130 1250 190 1190 320S1290 520 1210 640S1060 800 1130 1000H0Z',
    ) +
    shape(leaf.color200, 'M330 0H700C720 120 620 210 480 190S320 90 330 0Z') +
    shape(leaf.color200, 'M0 640C180 600 420 640 470 780S400 960 420 1000H0Z') +
    roundLine(white, 26, 'M0 420C300 380 520 520 800 500S1080 360 1190 350') +
    roundLine(white, 26, 'M640 0C700 200 860 340 800 500S660 820 700 1000') +
    roundLine(white, 14, 'M800 500C900 640 1000 700 1130 720') +
    roundLine(blue.color200, 34, 'M0 250C240 260 420 330 560 300S900 160 1220 210') +
    roundLine(green.color700, 8, 'M800 590C700 520 580 520 500 600', '2 22') +
    roundLine(green.color700, 8, 'M800 590C900 480 980 420 1060 470', '2 22') +
    airfield(470, 620) +
    airfield(1090, 480) +
    pin(800, 620, 260),
  // The card is 720 wide against 480 for the phone, so it sticks out on both sides. The faint rows
  // below are 100 high and 130 apart, which leaves gaps of 30.
  message: () =>
    sun(1130, 230) +
    cloud(420, 300, 100) +
    cloud(1200, 640, 90) +
    box(green.color900, 560, 130, 480, 1000, 70) +
    box(green.color500, 584, 154, 432, 960, 50) +
    box(green.color900, 730, 176, 140, 30, 15) +
    range(3)
      .map(index => box(green.color400, 620, 640 + index * 130, 360, 100, 24))
      .join('') +
    box('#00000014', 448, 322, 712, 230, 44) +
    box(white, 440, 306, 720, 230, 44) +
    disc(orange, 556, 421, 66) +
    plane(560, 424, 0.15) +
    box(green.color900, 660, 366, 330, 30, 15) +
    box(green.color300, 660, 426, 430, 24, 12) +
    box(green.color300, 660, 468, 280, 24, 12),
};

/*
 * Draws a royal portrait and what a walking cat does to it. The steps are measured upwards from
 * the lower left corner, then turned into prints with y downwards for the drawings. Those prints
 * make walkedOn, where the picture is pale and grey under the paws, while signed is the whole
 * portrait with one small print as a signature. The level places its target squares by the same
 * steps and REACH, so moving a step moves the print and its target together.
 */
import dog from 'noto:dog-face';
import type { Point } from '../../engine';
import {
  at,
  box,
  circle,
  colours,
  drawn,
  greyed,
  hatPicture,
  line,
  oval,
  placed,
  row,
  shade,
  shape,
} from '../../look';

const [WIDTH, HEIGHT] = [620, 420];
/** How far a print reaches from its middle. */
export const REACH = 34;

/** Where the cat has walked, from the picture's lower left corner. */
export const steps: readonly Point[] = [
  { x: 101, y: 77 },
  { x: 193, y: 50 },
  { x: 251, y: 111 },
  { x: 337, y: 125 },
  { x: 423, y: 110 },
  { x: 489, y: 172 },
  { x: 515, y: 258 },
  { x: 492, y: 341 },
];

/** His Majesty, in front of his lands. */
export const portrait = drawn(
  'portrait',
  WIDTH,
  HEIGHT,
  box(0, 0, WIDTH, HEIGHT, '#5fc0c9'),
  shape('M0 230Q90 170 190 214T420 176T620 214V420H0Z', '#3f9f86'),
  shape('M0 300Q170 250 330 290T620 262V420H0Z', '#ffb347'),
  row(7, (i) => circle(330 + i * 44, 318 + (i % 2) * 46, 9, '#ff7a59')),
  at(
    484,
    176,
    box(-36, -34, 72, 74, '#f08a8a') +
      shape('M-46 -34L0 -82L46 -34Z', '#b5485d') +
      box(-11, 4, 22, 36, '#7b3f61', 8),
  ),
  shape('M40 420Q44 268 232 262Q420 268 424 420Z', '#d5435a'),
  shape('M196 264H268L252 420H212Z', '#ffc457'),
  row(4, (i) => circle(232, 306 + i * 32, 7, '#b5485d')),
  row(9, (i) => oval(126 + i * 26.5, 268 + (i % 2) * 7, 24, 17, i % 2 ? '#ffffff' : '#ece6f5')),
  placed(dog, 232, 170, 220),
  at(232, 148, placed(hatPicture('crown'), 0, -26), 0.95),
);

/**
 * Drawn around 0, 0 with the toes up, which is the direction that counts as zero degrees. The
 * parts are all plain '#000' because recolouring works by replacing that very text.
 */
const print =
  shape('M0 2C15 2 24 15 20 25C16 34 8 28 0 28C-8 28 -16 34 -20 25C-24 15 -15 2 0 2Z', '#000') +
  oval(-26, -3, 6.5, 9.5, '#000') +
  oval(-10, -17, 7, 10.5, '#000') +
  oval(10, -17, 7, 10.5, '#000') +
  oval(26, -3, 6.5, 9.5, '#000');

/** A print points to the next one. */
const prints = steps.map(({ x, y }, index) => {
  // The last step has no next one, so it takes the last two steps and keeps the direction in which
  // the cat arrived.
  const [from, into] = index + 1 < steps.length ? [steps[index], steps[index + 1]] : steps.slice(-2);
  // atan2 counts from the right, the print from straight up, hence 90 minus the angle. From 423,
  // 110 to 489, 172 the angle is about 43 degrees, so the print turns about 47.
  const degrees = 90 - (Math.atan2(into.y - from.y, into.x - from.x) * 180) / Math.PI;
  return { x, y: HEIGHT - y, degrees };
});

/**
 * Drawn twice for walkedOn: dark at 1.16, then white at 1.06 as a mask. White lets the grey copy
 * through, and the larger dark one stays visible as a rim.
 */
const printed = (colour: string, scale: number): string =>
  prints.map(({ x, y, degrees }) => at(x, y, print.replaceAll('#000', colour), scale, degrees)).join('');

/** Wherever the cat stepped, the colours came off. */
export const walkedOn = drawn(
  'walked-on',
  WIDTH,
  HEIGHT,
  printed('rgba(60,45,70,.35)', 1.16),
  `<mask id="paws">${printed('#fff', 1.06)}</mask>`,
  `<g mask="url(#paws)">${placed(greyed(portrait), WIDTH / 2, HEIGHT / 2)}${box(0, 0, WIDTH, HEIGHT, 'rgba(255,255,255,.55)')}</g>`,
);

/** The same, with the artist's mark in the corner. */
export const signed = drawn(
  'signed',
  WIDTH,
  HEIGHT,
  placed(portrait, WIDTH / 2, HEIGHT / 2),
  at(574, 380, print.replaceAll('#000', colours.plum), 0.72, 14),
);

/** A tin of something that takes colours off. */
export const tin = drawn(
  'tin',
  230,
  130,
  oval(140, 112, 88, 16, '#e9e6ee'),
  at(
    70,
    66,
    box(-44, -52, 88, 104, '#8b93a7', 14) +
      box(-44, -30, 88, 56, colours.white) +
      line('M-20 -14L20 22M20 -14L-20 22', colours.red, 11) +
      oval(0, -52, 44, 12, shade('#8b93a7')),
    1,
    82,
  ),
  oval(176, 108, 40, 9, '#f7f5fa'),
);

/*
 * Draws what the rain level needs as vector pictures: the hairpiece, loose and bagged, the cloud
 * with its drops, and two useless shelters. The same locks serve the loose hair and the bag, so
 * both show one hairpiece. Later shapes cover earlier ones, and much of the shading rests on that
 * order. The cloud, for example, is drawn twice, first dark and 10 units lower, then lighter,
 * which leaves a dark rim below.
 */
import { at, box, circle, colours, drawn, line, oval, row, shade, shape, tint } from '../../look';

/**
 * The shadow and the bright strands are derived from this colour, so the whole hairpiece changes
 * with it.
 */
const HAIR = '#6b4127';

/**
 * Shadow first, then the hair, then the strands, as each must lie over the one before. The tag is
 * left out and added only to the loose hair. At 0.56 the locks are about 120 wide, which fits them
 * into the bag's 190 from x 34 on.
 */
const locks = [
  shape('M14 96Q2 40 50 18Q110 -8 172 16Q224 38 214 98Q204 74 190 66Q110 40 38 70Q22 78 14 96Z', shade(HAIR)),
  shape('M16 88Q8 40 54 20Q112 -2 170 20Q216 40 210 90Q200 66 184 58Q110 34 42 62Q24 70 16 88Z', HAIR),
  line('M44 46Q100 20 176 40M60 30Q112 12 160 26', tint(HAIR, 0.28), 7),
].join('');

/** Very natural, but for the price tag. */
export const hair = drawn(
  'hair',
  260,
  130,
  locks,
  line('M206 82Q226 84 226 96', '#fffaf0', 3),
  at(
    228,
    108,
    shape('M0 -16L16 -4V20H-16V-4Z', '#fffaf0') +
      circle(0, -5, 3.5, '#8a6a52') +
      line('M-8 6H8M-8 13H4', colours.red, 3),
    1,
    14,
  ),
);

/** In a bag nothing can happen to it. */
export const bagged = drawn(
  'bagged',
  190,
  190,
  shape('M22 52Q95 64 168 52L182 168Q95 190 8 168Z', 'rgba(190,230,250,.5)'),
  at(34, 74, locks, 0.56),
  shape('M22 36Q95 46 168 36V54Q95 66 22 54Z', colours.cool),
  line('M40 78L34 150', 'rgba(255,255,255,.8)', 8),
);

/** A cloud with a mission. */
export const cloud = drawn(
  'cloud',
  390,
  190,
  ...['#6f7f99', '#8b9ab3'].map(
    (colour, i) =>
      [
        [80, 116, 56],
        [150, 84, 72],
        [238, 78, 76],
        [314, 116, 58],
      ]
        .map(([x, y, radius]) => circle(x, y + 10 - i * 10, radius, colour))
        .join('') + box(60, 108 - i * 10, 274, 66, colour, 33),
  ),
  line('M142 92L170 100M250 100L222 92', '#4d5a70', 8),
  circle(166, 116, 9, '#4d5a70') +
    circle(228, 116, 9, '#4d5a70') +
    line('M180 142Q197 132 214 142', '#4d5a70', 7),
);

/** Darker than the sea: on a bald head drops of its colour would look like bites. */
export const raindrop = drawn(
  'raindrop',
  20,
  40,
  shape('M10 0Q22 22 18 31Q10 42 2 31Q-2 22 10 0Z', '#2f6fc4'),
);

/** It was a bargain, too. */
export const ribs = drawn(
  'ribs',
  230,
  230,
  line('M115 20V190Q115 216 92 214Q74 210 78 192', colours.steel, 10),
  line('M115 28Q40 40 14 108M115 28Q82 60 72 112M115 28Q148 60 158 112M115 28Q190 40 216 108', '#8a94a3', 6),
  shape('M115 24Q166 30 190 66Q172 60 150 84Q142 50 115 24Z', colours.pink),
  shape('M14 108Q26 76 42 66Q50 84 72 112Q40 92 14 108Z', shade(colours.pink)),
  row(3, (i) => circle(72 + i * 43, 112, 5, colours.steel)),
);

/** For looking at crosswords through it. */
export const sieve = drawn(
  'sieve',
  230,
  150,
  line('M10 40H220', '#93a1ac', 18),
  shape('M28 46H202Q196 132 115 138Q34 132 28 46Z', '#b7c2cb'),
  row(14, (i) =>
    oval(58 + (i % 5) * 28 + (i > 4 ? 6 : 0) + (i > 9 ? 8 : 0), 66 + Math.floor(i / 5) * 24, 7, 7, '#6d7b88'),
  ),
);

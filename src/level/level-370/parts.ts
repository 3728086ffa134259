/*
 * Draws the pieces for the three rows, five in each. The order of each list matters, because the
 * prefab names the clown's piece by its index: 2 among the heads, 0 among the bodies and 3 among
 * the soles. Whoever reorders a list has to change that index too.
 */
import alien from 'noto:alien';
import clown from 'noto:clown-face';
import cowboy from 'noto:cowboy-hat-face';
import robot from 'noto:robot';
import santa from 'noto:santa-claus';
import type { Picture } from '../../engine';
import { at, box, circle, colours, drawn, line, oval, row, shade, shape, tint } from '../../look';

/** Each row shows the clown's own piece somewhere else. */
export const heads: readonly Picture[] = [robot, cowboy, clown, alien, santa];

/**
 * Paints from back to front: arms, hands, trunk, and then the details, which therefore lie on top
 * of the suit. Details use the coordinates of the 220 by 190 drawing.
 */
const torso = (name: string, colour: string, ...details: string[]): Picture =>
  drawn(
    name,
    220,
    190,
    line('M52 54Q14 90 22 136M168 54Q206 90 198 136', shade(colour), 30),
    circle(23, 146, 17, '#fcd24b') + circle(197, 146, 17, '#fcd24b'),
    shape('M50 30Q110 6 170 30L178 186H42Z', colour),
    ...details,
  );

/**
 * The clown's ruff alternates by index, white for even and pink for odd, so its seven discs begin
 * and end in white. The cowboy's star is one kite shape turned five times by 72 degrees, a full
 * circle.
 */
export const bodies: readonly Picture[] = [
  torso(
    'clown-body',
    colours.yellow,
    row(3, (i) => circle(110, 62 + i * 46, 15, colours.red)),
    row(7, (i) => circle(56 + i * 18, 26, 17, i % 2 ? colours.pink : '#ffffff')),
  ),
  torso(
    'steel-body',
    colours.steel,
    box(72, 60, 76, 60, '#22364f', 10),
    line('M80 92H94L104 72L116 112L124 92H140', colours.fresh, 6),
  ),
  torso(
    'santa-body',
    colours.red,
    box(42, 120, 136, 24, '#3b2a2a'),
    box(92, 114, 36, 36, colours.yellow, 6),
    box(98, 30, 24, 90, '#ffffff'),
  ),
  torso(
    'cowboy-body',
    '#8f6a45',
    shape('M50 30L98 26L92 186H42ZM170 30L122 26L128 186H178Z', '#6d4c2f'),
    at(
      70,
      80,
      row(5, (i) => at(0, 0, shape('M0 -16L5 -5L0 2L-5 -5Z', colours.yellow), 1, i * 72)),
    ),
  ),
  torso(
    'alien-body',
    colours.fresh,
    oval(110, 110, 44, 56, tint(colours.fresh, 0.4)),
    circle(110, 96, 12, colours.purple),
  ),
];

/**
 * The shoe comes after the legs and so covers their lower ends.
 */
const leg = (colour: string, shoe: string): string => line('M76 18V96M144 18V96', colour, 34) + shoe;
/**
 * Only the left shoe is drawn. Mirroring and then moving by 220 sends x to 220 - x, so a shoe
 * under the leg at 76 gets its twin under the leg at 144.
 */
const shoes = (left: string): string => left + at(220, 0, left, '-1 1');
const feet = (name: string, colour: string, shoe: string): Picture =>
  drawn(name, 220, 160, leg(colour, shoes(shoe)));

/**
 * The shoes reach outwards to the left here; the mirrored copy reaches to the right.
 */
export const soles: readonly Picture[] = [
  feet(
    'boots',
    '#5b7aa6',
    shape('M58 70H96V140H24Q24 112 58 108Z', '#7a4a2e') + box(20, 134, 78, 12, '#4b2c1a', 4),
  ),
  feet('wheels', colours.steel, circle(70, 120, 30, '#3d4652') + circle(70, 120, 13, '#c5cbd3')),
  feet('suckers', colours.fresh, oval(66, 122, 40, 20, shade(colours.fresh))),
  feet(
    'clown-shoes',
    colours.pink,
    shape('M60 84H98V140H4Q-2 100 60 100Z', colours.red) +
      box(2, 134, 98, 12, '#ffffff', 6) +
      circle(22, 112, 12, colours.yellow),
  ),
  feet(
    'santa-boots',
    colours.red,
    box(56, 64, 42, 18, '#ffffff', 8) + shape('M60 80H94V140H30Q30 116 60 112Z', '#3b2a2a'),
  ),
];

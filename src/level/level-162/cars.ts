import type { Picture } from '../../engine';
import {
  at,
  box,
  car,
  circle,
  drawn,
  glint,
  line,
  oval,
  placed,
  row,
  scattered,
  shape,
  tint,
} from '../../look';

const WIDTH = 520;
const HEIGHT = 260;
const RED = '#ef5a50';

const over = (name: string, colour: string, ...shapes: string[]): Picture =>
  drawn(name, WIDTH, HEIGHT, placed(car(colour, false), WIDTH / 2, HEIGHT / 2), ...shapes);

/** Places on the doors and bonnet, so that nothing hangs in the air. */
const onBody = (index: number): [x: number, y: number] => [
  48 + ((index * 97) % 430),
  132 + scattered(index) * 58,
];

const mud = (x: number, y: number, size: number): string =>
  at(
    x,
    y,
    oval(0, 0, 26, 15, '#7a5636') +
      oval(-18, 8, 10, 7, '#7a5636') +
      oval(20, -9, 9, 6, '#8d6743') +
      circle(-6, -3, 5, '#8d6743'),
    size,
  );

const drop = (x: number, y: number): string =>
  shape(`M${x} ${y - 11}Q${x + 9} ${y + 3} ${x} ${y + 8}Q${x - 9} ${y + 3} ${x} ${y - 11}Z`, '#c6efff');

/** The car from its worst to its best: muddy, wet, dry but dull, and waxed. */
export const cars = {
  muddy: over(
    'muddy',
    '#b98070',
    row(11, (i) => mud(...onBody(i), 0.7 + scattered(i, 2) * 0.7)),
    mud(222, 60, 0.9),
    mud(322, 84, 0.7),
    line('M180 96L214 52', 'rgba(122,86,54,.5)', 12),
  ),
  wet: over(
    'wet',
    '#d9685e',
    row(24, (i) => drop(...onBody(i * 3 + 1))),
    row(5, (i) => drop(180 + i * 38, 60 + scattered(i, 4) * 34)),
  ),
  dull: over('dull', '#cf7d74'),
  shiny: over(
    'shiny',
    RED,
    line('M60 130Q250 118 440 136', tint(RED, 0.75), 9),
    glint(88, 150, 0.9),
    glint(330, 54, 0.8),
    glint(452, 160, 0.7),
  ),
};

/** A tin; its label is a text of its own. */
export const tin = drawn(
  'tin',
  170,
  150,
  box(8, 30, 154, 112, '#c98a1e', 20),
  box(8, 22, 154, 108, '#ffc247', 20),
  box(2, 10, 166, 34, '#e0a22f', 14),
  box(2, 4, 166, 32, '#ffd777', 14),
  box(26, 56, 118, 62, '#fff7e6', 14),
);

/** One of the drops that fly out of the water gun. */
export const spurt = drawn(
  'spurt',
  26,
  40,
  shape('M13 0Q26 22 22 32Q13 44 4 32Q0 22 13 0Z', '#6fc7f5'),
  circle(9, 28, 3.5, '#d5f2ff'),
);

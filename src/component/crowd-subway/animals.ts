import bear from 'noto:bear';
import cat from 'noto:cat-face';
import dog from 'noto:dog-face';
import fox from 'noto:fox';
import frog from 'noto:frog';
import chick from 'noto:front-facing-baby-chick';
import koala from 'noto:koala';
import monkey from 'noto:monkey-face';
import panda from 'noto:panda';
import pig from 'noto:pig-face';
import tiger from 'noto:tiger-face';
import type { Picture } from '../../engine';
import { at, box, circle, drawn, oval, placed, shade, tint } from '../../look';
import { type Rows, CELL as SQUARE, soft } from '../suitcase';
import { CELL, type Posture, passengerData } from './passengers';

/** Who travels: a face and a jumper for each type. */
const travellers: Readonly<Record<number, readonly [face: Picture, jumper: string]>> = {
  1: [dog, '#f0a35e'],
  2: [bear, '#e8776f'],
  3: [frog, '#a5d86a'],
  4: [cat, '#ffd873'],
  5: [pig, '#f7a1bd'],
  6: [fox, '#6cc5d6'],
  7: [chick, '#c0abf5'],
  8: [koala, '#a3b6d1'],
  9: [monkey, '#d19c6e'],
  10: [panda, '#8fe0c8'],
  11: [tiger, '#ffb36e'],
};

/** Seen from the front, the icon of somebody in the queue. */
const head = ([face, jumper]: readonly [Picture, string]): Picture =>
  drawn(
    'head',
    100,
    100,
    circle(50, 52, 48, shade(jumper)),
    circle(50, 49, 47, jumper),
    placed(face, 50, 50, 80),
  );

type Spot = readonly [column: number, row: number];

/** The head is on top, in the middle, above the longest part of the body; who lies has it at one end. */
function headOf(posture: Posture): Spot {
  if (posture.length === 1) return [0, 0];
  const middle = (posture[0].length - 1) / 2;
  const below = (column: number) => posture.filter((row) => row[column]).length;
  const best = posture[0]
    .flatMap((cell, column) => (cell ? [column] : []))
    .sort((a, b) => Math.abs(a - middle) - Math.abs(b - middle) || below(b) - below(a))[0];
  return [best, 0];
}

/** A mitten or a shoe at the end of an arm or a leg, a stripe of the jumper between. */
function limb(posture: Posture, [column, row]: Spot, jumper: string): string {
  const has = (across: number, down: number) => posture[row + down]?.[column + across] === 1;
  const [left, right, up, down] = [has(-1, 0), has(1, 0), has(0, -1), has(0, 1)];
  const [x, y] = [(column + 0.5) * SQUARE, (row + 0.5) * SQUARE];
  const turn = left || right ? 90 : 0;
  const light = tint(jumper, 0.45);
  if ([left, right, up, down].filter(Boolean).length > 1) return at(x, y, oval(0, 0, 17, 11, light), 1, turn);
  const towards = up ? 0 : right ? 90 : down ? 180 : 270;
  return at(x, y, box(-35, -14, 70, 9, light, 4) + box(-30, 6, 60, 27, '#fff4dd', 13), 1, towards);
}

/** A traveller as soft as the crowd needs it. */
function figure([face, jumper]: readonly [Picture, string], posture: Posture): Picture {
  const rows: Rows = posture.map((row) => row.map((cell) => (cell ? 'X' : '.')).join(''));
  const [width, height] = [posture[0].length, posture.length];
  const isBlock = posture.flat().every(Boolean) && height === 2;
  const [headX, headY] = headOf(posture);
  const spots = posture.flatMap((row, y) => row.flatMap((cell, x): Spot[] => (cell ? [[x, y]] : [])));
  const limbs = spots
    .filter(([x, y]) => x !== headX || y !== headY)
    .map((spot) => limb(posture, spot, jumper));
  const belly = [
    oval(SQUARE, SQUARE * 1.55, 46, 26, tint(jumper, 0.45)),
    placed(face, SQUARE, SQUARE * 0.85, 124),
  ];
  const details = isBlock
    ? belly
    : [...limbs, placed(face, (headX + 0.5) * SQUARE, (headY + 0.5) * SQUARE, 82)];
  const body = soft('body', rows, jumper, ...details);
  const scale = CELL / SQUARE;
  return drawn(
    'passenger',
    width * CELL,
    height * CELL,
    placed(body, (width * CELL) / 2, (height * CELL) / 2, body.width * scale),
  );
}

const forAll = <V>(make: (type: number) => V): Record<number, V> =>
  Object.fromEntries(Object.keys(passengerData).map((type) => [type, make(Number(type))]));

/** The heads in the queue, by type. */
export const heads = forAll((type) => head(travellers[type]));

/** Each type in its two postures. */
export const figures = forAll((type) =>
  passengerData[type].map((posture) => figure(travellers[type], posture)),
);

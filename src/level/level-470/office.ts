/*
 * Composes an office from a wall, a worker, a desk and the things on it, and flattens it into one
 * picture. Two moments come from the same function: whatever is passed as behind is put between
 * the wall and the worker, so the boss appears at his back while the rest stays the same.
 */
import angry from 'noto:face-with-steam-from-nose';
import sweating from 'noto:grinning-face-with-sweat';
import hot from 'noto:hot-beverage';
import puzzlePiece from 'noto:puzzle-piece';
import { type NodeData, picture } from '../../engine';
import { boss, box, circle, colours, drawn, flattened, line, man, row, shade, tv } from '../../look';

export const SIDE = 124;
/**
 * Five by four squares of SIDE, that is 620 by 496.
 */
const [WIDTH, HEIGHT] = [5 * SIDE, 4 * SIDE];

/**
 * The files differ in height but all stand on the shelf at 118: what is added to the top is taken
 * off the height, as in 58 + 60 or 66 + 52.
 */
const wall = drawn(
  'wall',
  WIDTH,
  HEIGHT,
  box(0, 0, WIDTH, HEIGHT, '#ffd9a8'),
  row(8, (i) => box(i * 84, 0, 40, HEIGHT, '#ffe2bb')),
  // Shelves with files.
  box(400, 118, 200, 12, colours.wood),
  row(7, (i) =>
    box(
      410 + i * 25,
      50 + (i % 3) * 8,
      20,
      68 - (i % 3) * 8,
      [colours.red, colours.cool, colours.fresh][i % 3],
      3,
    ),
  ),
  circle(70, 84, 44, colours.white) + line('M70 84V56M70 84L90 92', colours.ink, 6),
);
/**
 * Placed at y = -168, it reaches from -83 down to -253, a little past the picture's lower edge at
 * -248, so no wall shows under it.
 */
const desk = drawn(
  'desk',
  WIDTH,
  170,
  box(0, 0, WIDTH, 170, shade(colours.wood)) + box(0, 0, WIDTH, 24, '#c58a55'),
);

/**
 * The middle of a square: with sides of 124, the second column is centred on -124 and the second
 * row on 62.
 */
const FACE = { x: -124, y: 62 };
const SIZE = 0.86;

/** An office in the afternoon. Somebody works hard. */
const office = (name: string, ...behind: NodeData[]) => {
  // Used both for measuring and for drawing the worker, so the two can't differ. The const
  // assertion keeps values such as 'reach' as literals instead of plain strings.
  const looks = { face: sweating, arms: 'reach', detail: 'tie', detailColour: colours.yellow } as const;
  // Builds a man just to read his height, and takes the point 70 below his top as his face.
  // Lowering him by this distance times SIZE brings that point to FACE: at a height of 400 it
  // would be 130 * 0.86 = 111.8. Without a height the result would be NaN.
  const up = man('worker', looks).values.height! / 2 - 70;
  return flattened(
    name,
    WIDTH,
    HEIGHT,
    picture('wall', wall),
    ...behind,
    man('worker', looks, { x: FACE.x, y: FACE.y - up * SIZE, scale: SIZE }),
    picture('desk', desk, { y: -168 }),
    picture('computer', tv(puzzlePiece, '#7ed0c2'), { x: 124, y: -64, width: 232 }),
    picture('coffee', hot, { x: -250, y: -70, width: 84 }),
  );
};

export const afternoon = office('afternoon');
/** A moment later. */
export const caught = office('caught', boss('boss', { face: angry, arms: 'crossed' }, { x: 20, y: 8 }));

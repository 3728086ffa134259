import { type Point, scaled, vec } from '../../engine';
import { at, box, colours, drawn, line, oval, row, SHADOW, shade } from '../../look';

const [WIDTH, HEIGHT] = [620, 230];
const ROUND = HEIGHT / 2;
/** Drawn smaller, so that a swipe along it has room at both ends. */
const SCALE = 0.82;

const sesame = row(26, (i) =>
  at(
    70 + (i % 13) * 40,
    i < 13 ? 24 + (i % 2) * 12 : HEIGHT - 38 + (i % 2) * 12,
    oval(0, 0, 7, 4, '#fbe6b6'),
    1,
    i * 47,
  ),
);

/** From above: the bun, what is in it, and mustard along the middle. */
export const hotDog = drawn(
  'hot-dog',
  SCALE * WIDTH,
  SCALE * HEIGHT,
  at(
    0,
    0,
    [
      box(0, 0, WIDTH, HEIGHT, '#c47d38', ROUND),
      box(5, 3, WIDTH - 10, HEIGHT - 14, '#e5a352', ROUND - 6),
      box(40, 16, WIDTH - 80, 14, '#f2bd75', 7),
      sesame,
      box(26, 56, WIDTH - 52, 118, '#a8672c', 59),
      line(`M52 74${'q14 -20 28 0t28 0'.repeat(9)}M52 156${'q14 20 28 0t28 0'.repeat(9)}`, '#6cbf57', 16),
      box(16, 70, WIDTH - 32, 90, shade('#d4573f'), 45),
      box(16, 68, WIDTH - 32, 84, '#d4573f', 42),
      box(56, 78, WIDTH - 130, 12, '#ec8468', 6),
      line(`M56 112${'q21 -46 42 0t42 0'.repeat(6)}`, colours.yellow, 15),
    ].join(''),
    SCALE,
  ),
);

const CORNERS = 10;
/** A half circle at each end, and straight sides. */
const end = (x: number, from: number): Point[] =>
  Array.from({ length: CORNERS + 1 }, (_, corner) => {
    const angle = from + (corner * Math.PI) / CORNERS;
    return vec(x + Math.cos(angle) * (ROUND + 1), Math.sin(angle) * (ROUND + 1));
  });
export const outline: readonly Point[] = [
  ...end(WIDTH / 2 - ROUND, -Math.PI / 2),
  ...end(ROUND - WIDTH / 2, Math.PI / 2),
].map((corner) => scaled(corner, SCALE));

/** With room for its quarters, when they have moved apart. */
export const tray = drawn(
  'tray',
  620,
  310,
  box(0, 14, 620, 296, SHADOW, 40),
  box(0, 0, 620, 296, '#d8574f', 40),
  box(14, 14, 592, 268, colours.paper, 30),
  row(7, (i) => box(58 + i * 78, 14, 36, 268, '#fbe3cf')),
);

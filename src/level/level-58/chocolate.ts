import { type Point, vec } from '../../engine';
import { at, box, circle, drawn, line, oval, row, SHADOW, scattered, shape } from '../../look';

const SQUARE = 104;
/** How many squares are left in each column: somebody has been here already. */
const COLUMNS = [4, 2, 2, 2, 2];
const [ROWS, LOW] = [Math.max(...COLUMNS), Math.min(...COLUMNS)];
const [WIDTH, HEIGHT] = [COLUMNS.length * SQUARE, ROWS * SQUARE];
/** What stands out of the bar has been bent aside so far: a cut may begin above the groove beside it. */
const BENT = 20;

const square = (column: number, up: number): string =>
  at(
    column * SQUARE + (up < LOW ? BENT : 0),
    HEIGHT - (up + 1) * SQUARE,
    box(0, 0, SQUARE, SQUARE, '#6b3f27') +
      box(5, 5, SQUARE - 10, SQUARE - 10, '#8a5434', 12) +
      box(18, 18, SQUARE - 36, SQUARE - 36, '#79482c', 8) +
      line(`M14 ${SQUARE - 24}V22Q14 14 22 14H${SQUARE - 24}`, '#a66d49', 6),
  );

export const chocolate = drawn(
  'chocolate',
  WIDTH + BENT,
  HEIGHT,
  COLUMNS.map((squares, column) => row(squares, (up) => square(column, up))).join(''),
);

/** Round the squares, from the bar's middle. */
export const outline: readonly Point[] = [
  vec(BENT, 0),
  vec(BENT + WIDTH, 0),
  vec(BENT + WIDTH, LOW * SQUARE),
  vec(SQUARE, LOW * SQUARE),
  vec(SQUARE, HEIGHT),
  vec(0, HEIGHT),
  vec(0, LOW * SQUARE),
  vec(BENT, LOW * SQUARE),
].map(({ x, y }) => vec(x - (WIDTH + BENT) / 2, y - HEIGHT / 2));

/** The wrapping, on which the whole bar once lay. */
export const foil = drawn(
  'foil',
  660,
  550,
  shape(
    'M24 40L90 22L150 38L230 18L320 36L420 16L510 36L590 20L640 46L630 130L648 230L632 330L646 430L630 520L540 536L440 522L340 540L230 524L130 540L26 520L12 420L28 310L10 200L28 110Z',
    SHADOW,
  ),
  shape(
    'M24 30L90 12L150 28L230 8L320 26L420 6L510 26L590 10L640 36L630 120L648 220L632 320L646 420L630 510L540 526L440 512L340 530L230 514L130 530L26 510L12 410L28 300L10 190L28 100Z',
    '#e9edf2',
  ),
  line('M60 60L220 40M420 60L600 44M600 120L560 260M420 110L520 90M610 300L596 480', '#ffffff', 8),
  line('M250 90L330 70M330 200L420 120L540 190M60 500L200 506', '#cdd5df', 6),
  row(22, (i) =>
    circle(220 + scattered(i) * 380, 80 + scattered(i, 4) * 160, 3 + scattered(i, 8) * 6, '#79482c'),
  ),
);

/** On whoever had some before the others. */
export const smudge = drawn(
  'smudge',
  74,
  40,
  oval(22, 18, 16, 10, '#79482c'),
  oval(50, 24, 13, 8, '#79482c'),
  circle(8, 32, 5, '#79482c'),
  circle(66, 10, 5, '#79482c'),
);

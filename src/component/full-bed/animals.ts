/*
 * Draws cats and dogs that cover a shape of squares, each once awake and once asleep. `pet` takes
 * the painters of a kind, sets their pieces on the middles of squares and passes them to `soft`
 * together with the rows. The pieces are strings joined in order, and later ones lie over earlier
 * ones.
 */
import type { Picture } from '../../engine';
import { at, blend, circle, colours, line, mirrored, oval, row, shade, shape, tint } from '../../look';
import { CELL, type Rows, soft, type Thing } from '../suitcase';

/** A place in squares. */
type Spot = readonly [column: number, row: number];
const middle = ([column, row]: Spot) => [(column + 0.5) * CELL, (row + 0.5) * CELL] as const;

interface Sleeper {
  rows: Rows;
  colour: string;
  /** Where its head lies, and the end of its tail. */
  head: Spot;
  tail: Spot;
}

/** An animal to put to bed, and how it looks there once it sleeps. */
export interface Pet extends Thing {
  /**
   * Has the same rows, colour and pieces as `frame`, with only the eyes changed, so swapping the
   * two moves nothing.
   */
  asleep: Picture;
}

const INK = '#4a2f2a';
const both = (side: string): string => side + mirrored(0, side);
const awake = both(
  circle(-15, -2, 10, colours.white) + circle(-13, -1, 6, INK) + circle(-11, -4, 2, colours.white),
);
const shut = both(line('M-23 -2Q-15 7 -7 -2', INK, 5));

/**
 * The ears come first, so that the head's oval covers their lower ends, and the eyes last. The
 * middle stripe ends at -14 + 4 = -10, lower than its neighbours at -14.
 */
const catHead = (fur: string, eyes: string): string =>
  both(
    shape('M-35 8L-33 -36Q-14 -34 -4 -18Z', shade(fur)) +
      shape('M-29 -8L-28 -28Q-18 -26 -12 -18Z', '#f7a8b4'),
  ) +
  oval(0, 6, 37, 30, tint(fur, 0.16)) +
  row(3, (i) => line(`M${-9 + i * 9} -23V${-14 + (i % 2) * 4}`, shade(fur), 5)) +
  oval(0, 19, 16, 11, tint(fur, 0.7)) +
  shape('M-6 11H6L0 18Z', '#e8738a') +
  both(line('M0 19Q-4 26 -10 22', INK, 3.5) + line('M-24 15L-40 11M-24 20L-40 22', shade(shade(fur)), 2.5)) +
  eyes;

const dogHead = (fur: string, eyes: string): string =>
  oval(0, 2, 32, 34, tint(fur, 0.16)) +
  oval(15, -4, 15, 17, shade(fur)) +
  both(at(-31, 4, oval(0, 0, 11, 25, shade(shade(fur))), 1, 12)) +
  oval(0, 20, 19, 14, tint(fur, 0.75)) +
  oval(0, 12, 9, 6.5, INK) +
  line('M0 17V23M-9 24Q0 30 9 24', INK, 3.5) +
  eyes;

const stripes = (fur: string): string =>
  row(3, (i) => line(`M${-20 + i * 20} -17V17`, blend(fur, shade(fur), 0.7), 9));
const patch = (fur: string): string =>
  oval(-4, 0, 23, 16, tint(fur, 0.5)) + circle(20, 14, 7, tint(fur, 0.5));

const kinds = {
  cat: { head: catHead, coat: stripes, tail: 'M-26 20Q4 30 16 8Q24 -14 4 -22' },
  dog: { head: dogHead, coat: patch, tail: 'M-20 18Q6 16 18 -16' },
};

/** A cat or a dog as soft as its squares. */
export function pet(kind: keyof typeof kinds, { rows, colour, head, tail }: Sleeper): Pet {
  const { head: drawHead, coat, tail: course } = kinds[kind];
  // Spots are arrays, which `===` would compare by identity, so their joined text is compared,
  // such as '1,2'.
  const isFree = (spot: Spot) => ![head, tail].some((end) => end.join() === spot.join());
  // One coat mark for each covered square without head or tail: rows 'XX' and 'X.' with the head
  // at [0, 0] and the tail at [0, 1] leave only [1, 0].
  const coats = rows
    .flatMap((row, down) => [...row].map((square, across) => ({ square, spot: [across, down] as const })))
    .filter(({ square, spot }) => square === 'X' && isFree(spot))
    .map(({ spot }) => at(...middle(spot), coat(colour)));
  const drawnWith = (name: string, eyes: string) =>
    soft(
      `${kind}-${name}-${rows.join('-')}-${colour}`,
      rows,
      colour,
      at(...middle(tail), line(course, shade(colour), 15)),
      ...coats,
      at(...middle(head), drawHead(colour, eyes), 0.84),
    );
  return { rows, frame: drawnWith('awake', awake), asleep: drawnWith('asleep', shut) };
}

export const [GINGER, GREY, CREAM, BROWN, BLACK] = ['#ffb055', '#b9c3d1', '#f3d9ae', '#cf9a68', '#8b7f93'];

import type { Picture } from '../../engine';
import { at, colours, line, oval, placed, shade, tint } from '../../look';
import { CELL, type Rows, soft, type Thing } from '../suitcase';

/** A place in squares. */
type Spot = readonly [column: number, row: number];
const middle = ([column, row]: Spot) => [(column + 0.5) * CELL, (row + 0.5) * CELL] as const;

interface Sleeper {
  rows: Rows;
  colour: string;
  face: Picture;
  /** Where its head lies, and the end of its tail. */
  head: Spot;
  tail: Spot;
}

/** A cat or a dog as soft as its squares. */
export function sleeper(name: string, { rows, colour, face, head, tail }: Sleeper): Thing {
  const [x, y] = middle(head);
  const [tailX, tailY] = middle(tail);
  const isFree = (spot: Spot) => ![head, tail].some((end) => end.join() === spot.join());
  const spots = rows
    .flatMap((row, down) => [...row].map((square, across) => ({ square, spot: [across, down] as const })))
    .filter(({ square, spot }) => square === 'X' && isFree(spot))
    .map(({ spot }) => middle(spot));
  return {
    rows,
    frame: soft(
      name,
      rows,
      colour,
      at(tailX, tailY, line('M-22 16Q0 26 12 8Q22 -12 6 -20', shade(colour), 13)),
      ...spots.map(([spotX, spotY]) => oval(spotX, spotY, 18, 11, tint(colour, 0.45))),
      placed(face, x, y, 92),
    ),
  };
}

export const [GINGER, GREY, CREAM, BROWN] = [colours.orange, '#c3c9d2', '#f7e3c0', '#dba56f'];

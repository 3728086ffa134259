import { add, drag, type Hands, type Move, middleOf, type Node, swipe } from '../../engine';
import { PRISONER } from './board';
import { CELL } from './map';
import { type Place, type Slide, wayOut } from './wayOut';

/** Where the pieces lie at present. */
const placeOf = ({ x, y, width, height }: Node): Place => ({
  leftX: Math.round(x / CELL),
  leftY: Math.round(-y / CELL),
  lengthX: Math.round(width / CELL),
  lengthY: Math.round(height / CELL),
});

/** Until a piece rests in its cell. */
const REST = 0.35;

/** Finds the shortest way out of a board as it stands, and goes it. */
async function getOut(hands: Hands): Promise<void> {
  const pieces = [...hands.find('pieces').children];
  const places = pieces.map(placeOf);
  const pull = async ({ piece, cells }: Slide) => {
    const isFlat = places[piece].lengthY === 1;
    const way = isFlat ? { x: cells * CELL, y: 0 } : { x: 0, y: -cells * CELL };
    const into = add(hands.root.toLocal(middleOf(pieces[piece])), way);
    await drag(pieces[piece].name, into, 0.1 + 0.1 * Math.abs(cells))(hands);
    await hands.wait(REST);
  };
  for (const slide of wayOut(places) ?? []) await pull(slide);
}

/** Every board's answer, and what everybody tries first: straight ahead. */
export const answer: { solve: Move[]; tempting: Move[] } = {
  solve: [getOut],
  tempting: [swipe(PRISONER, { x: 400, y: 0 })],
};

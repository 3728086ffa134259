/*
 * Replays a solution by dragging: the boxes become lists of colour numbers, sorting turns these
 * into moves, and each move takes a top piece.
 */
import { drag, type Move, type Node } from '../../engine';
import { sorting } from '../arrange-ball';
import { FoldBox } from './fold-box';
import { FoldingLevel, OF_A_COLOUR } from './folding-level';

/** Sorts the clothes as they lie: from the top of one box onto another. */
export const sort: Move = async (hands) => {
  const { blocks, boxes } = hands.root.get(FoldingLevel);
  const stacks = boxes.map((box) => box.get(FoldBox));
  const heights = stacks.map(({ bagArray }) => bagArray.length);
  const colourOf = (piece: Node) => Math.floor(blocks.indexOf(piece) / OF_A_COLOUR);
  for (const [from, to] of sorting(stacks.map(({ bagArray }) => bagArray.map(colourOf))) ?? []) {
    // A count of 3 drops to 2, the index of the top place; the target's old count is its first
    // free place.
    const top = stacks[from].postionArray[--heights[from]];
    await drag(top, stacks[to].postionArray[heights[to]++])(hands);
    await hands.wait(0.3);
  }
};

import { type Move, tap } from '../../engine';
import { DropPaintGame } from './game';

const dip =
  (region: number): Move =>
  async (hands) => {
    const game = hands.root.getComponentsInChildren(DropPaintGame)[0];
    const held = game.fillStack.length;
    await tap({ on: `spot${region}` })(hands);
    await hands.until(() => game.fillStack.length !== held);
    await hands.until(() => !game.isDropping);
  };

/** One colour after the other changes places with whatever lies in its own. */
const repaint: Move = async (hands) => {
  const { fillTable } = hands.root.getComponentsInChildren(DropPaintGame)[0];
  for (const colour of fillTable.keys()) {
    const from = fillTable.indexOf(colour);
    if (from === colour) continue;
    for (const region of [colour, from, colour, from]) await dip(region)(hands);
  }
};

export const dropPaintAnswer = {
  exact: { take: 'each thumb finds another of the fields that lie side by side' },
  solve: [repaint],
  tempting: [dip(0), dip(1), dip(0), dip(1), dip(0)],
};

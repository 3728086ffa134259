import { drag, type Move, wait } from '../../engine';
import { Jigsaw } from './jigsaw';

/** Brings pieces home, the front one first, so that none lies in the way. */
const join =
  (left: number): Move =>
  async (hands) => {
    const { m2, posList } = hands.root.get(Jigsaw);
    for (const piece of [...m2.children].reverse().slice(left)) {
      const home = hands.root.toLocal(m2.toWorld(posList[piece.name]));
      await drag(piece, home, 0.3)(hands);
      await hands.wait(0.3);
    }
  };

export const jigsawAnswer = { solve: [wait(0.2), join(0)], tempting: [wait(0.2), join(1)] };

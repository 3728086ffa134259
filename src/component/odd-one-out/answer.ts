import { type Move, tap, wait } from '../../engine';
import { OddOneOut } from './odd-one-out';

/** Taps the odd card, or one so many further on. */
const choose =
  (further: number): Move =>
  async (hands) => {
    const { m1, tureIndex } = hands.root.get(OddOneOut);
    await tap(m1.children[(tureIndex + further) % m1.children.length])(hands);
  };

export const oddAnswer = {
  solve: [wait(0.5), choose(0)],
  tempting: [wait(0.5), choose(1), wait(1), choose(0)],
};

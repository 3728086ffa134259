import { type Move, tap } from '../../engine';
import { Level402 } from './level';

/** Turns a tile until it lies right. */
const turnRight =
  (index: number): Move =>
  async (hands) => {
    const { layouNode, nowArray, rightArray } = hands.root.get(Level402);
    while (nowArray[index] !== rightArray[index]) await tap(layouNode.children[index])(hands);
  };

export default {
  solve: Array.from({ length: 9 }, (_, index) => turnRight(index)),
  tempting: [turnRight(0), turnRight(1), turnRight(2)],
};

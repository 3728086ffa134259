import { type Move, tap } from '../../engine';
import { Level402 } from './level';

/** Turns a tile until it lies right. */
const turnRight =
  (index: number): Move =>
  async (hands) => {
    const { layouNode, nowArray, rightArray } = hands.root.get(Level402);
    const tile = layouNode.children[index];
    // A straight pipe looks the same after half a turn.
    const round = tile.name === 'straight' ? 180 : 360;
    await tap(tile, ((rightArray[index] - nowArray[index] + round) % round) / 90)(hands);
    await hands.changes(tile.children[0], { angle: -rightArray[index] });
  };

export default {
  solve: Array.from({ length: 9 }, (_, index) => turnRight(index)),
  tempting: [turnRight(0), turnRight(1), turnRight(2)],
};

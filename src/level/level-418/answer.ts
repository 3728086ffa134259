import { type Move, tap, wait } from '../../engine';

/** Taps one of them, and waits until the pies have landed. */
const throwBy = (name: string, times: number): Move[] =>
  Array.from({ length: times }, () => [tap(name), wait(1.6)]).flat();
export default {
  solve: throwBy('right', 4),
  tempting: [...throwBy('left', 2), ...throwBy('right', 1)],
  wrongOnTheGround: [tap({ x: 0, y: -480 })],
};

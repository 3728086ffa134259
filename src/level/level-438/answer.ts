import { type Move, tap } from '../../engine';

const PULL = [0, 1, 2, 3];
/** Pulls down and holds on, then once more. */
const pull: Move = async (hands) => {
  await hands.down({ x: 100, y: 0 });
  for (const step of PULL) await hands.move({ x: 100, y: -step * 60 });
  await hands.wait(1.9);
  await hands.up();
  await hands.wait(0.3);
};
export default { solve: [pull, pull], tempting: [pull, tap('thread-end', 3)] };

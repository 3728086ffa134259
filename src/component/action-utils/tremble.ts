import { by, type Node, type Step, sequence } from '../../engine';

/** How much of the first sway is left in each that follows. */
const SWAYS = [1, 0.8, 0.6, 0.4, 0.2];

/** Sways askew, less and less, and ends where it began. `seconds` is the first way. */
export function tremble(seconds: number, amplitude: number): Step<Node> {
  const way = (share: number, side: number) =>
    by(seconds * share, { x: side * amplitude * share, y: side * amplitude * share });
  return sequence<Node>(...SWAYS.flatMap((share) => [way(share, 1), way(share, -1)]));
}

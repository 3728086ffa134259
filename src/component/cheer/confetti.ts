import { type NodeData, type NodeValues, node, Particles, use } from '../../engine';
import { confetti } from '../../look';

/** Which way a burst flies, in degrees from the right, and how wide. */
interface Shot {
  direction?: number;
  spread?: number;
  speed?: readonly [least: number, most: number];
  /** How many pieces of each colour. */
  count?: number;
}

/** Throws confetti of all colours whenever it appears. */
export const confettiBurst = (name: string, values: NodeValues = {}, shot: Shot = {}): NodeData => {
  const { direction = 90, spread = 70, speed = [800, 1500] as const, count = 12 } = shot;
  return node(
    name,
    values,
    confetti.map((frame, index) =>
      node(`confetti${index}`, {
        with: [
          use(Particles, {
            frame,
            count,
            duration: 0.12,
            life: [1.4, 2.4],
            speed,
            direction,
            spread,
            gravity: { x: 0, y: -950 },
            size: [28, 46],
            endSize: 0.9,
            endOpacity: 190,
            spin: [-420, 420],
          }),
        ],
      }),
    ),
  );
};

import { by, type Node, repeat, type Step, sequence } from '../../engine';

/** Seconds of one way of a shake. */
const WAY = 0.05;

/** Motions that a node can run any number of times; each ends where it began. */
export const ActionUtils = {
  /** Side to side for some seconds. */
  shackAction(seconds: number, amplitude: number): Step<Node> {
    const rounds = Math.max(1, Math.round(seconds / (4 * WAY)));
    const way = (x: number) => by(WAY, { x });
    return repeat<Node>(rounds, way(amplitude), way(-amplitude), way(-amplitude), way(amplitude));
  },

  /** Rocks about its anchor, within 0.6 s. */
  rockAction(seconds: number, degrees: number): Step<Node> {
    const way = Math.min(seconds, 0.6) / 4;
    const turn = (angle: number) => by(way, { angle }, 'sineInOut');
    return sequence<Node>(turn(degrees), turn(-degrees), turn(-degrees), turn(degrees));
  },

  /** Hops on the spot, each time within 0.2 s. */
  hopAction(height: number, hops = 4): Step<Node> {
    return repeat<Node>(hops, by(0.1, { y: height }), by(0.1, { y: -height }));
  },
};
export { StaysPut } from './stays-put';
export { tremble } from './tremble';

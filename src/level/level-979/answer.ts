import { type Move, stroke, wait } from '../../engine';

/** The ball flies on as fast as the finger went last. */
const fling = (ball: string, x: number, y: number): Move => stroke([{ on: ball }, { on: ball, x, y }], 0.15);

export default {
  isEndless: true,
  solve: [wait(0.5), fling('ball0', 58, 130), wait(3)],
  tempting: [wait(0.5), fling('ball0', -40, 60)],
};

import { drag, wait } from '../../engine';

export default {
  solve: [drag('fan', 'beside')],
  /** Taken off by hand. */
  also: [drag('girl/hat', { x: -260, y: 60 })],
  /** From under the hat to where one sees the film. */
  seat: [drag({ x: 0, y: 106 }, { x: 238, y: 60 })],
  tempting: [drag('fan', { on: 'boy', x: -60, y: 120 }), wait(0.5)],
};

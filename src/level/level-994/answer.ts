import { drag } from '../../engine';

const pull = (from: number, into: number) => drag({ x: from, y: 60 }, { x: into, y: 60 });

export default {
  solve: [pull(-320, 0), pull(320, 0)],
  /** They all but meet. */
  also: [pull(-320, -90), pull(320, 110)],
  tempting: [pull(-320, 0), pull(320, 250)],
};

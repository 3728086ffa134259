import { both, drag } from '../../engine';

const pull = (from: number, into: number) => drag({ x: from, y: 60 }, { x: into, y: 60 });

export default {
  solve: [pull(-320, 0), pull(320, 0)],
  /** They all but meet. */
  also: [pull(-320, -90), pull(320, 110)],
  alsoAtOnce: [
    both([
      [
        { x: -255, y: 53 },
        { x: -115, y: 53 },
      ],
      [
        { x: 285, y: 3 },
        { x: 115, y: 3 },
      ],
    ]),
  ],
  tempting: [pull(-320, 0), pull(320, 250)],
};

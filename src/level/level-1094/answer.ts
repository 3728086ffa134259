import { drag, type Move, wait } from '../../engine';

/** Takes a glass by the middle of its lens to a place in the valley. */
const look = (glass: 1 | 2, x: number, y: number): Move => drag({ on: `glass${glass}/lens` }, { x, y }, 0.7);

export default {
  exact: { drop: 'one moves two glasses until the egg shows' },
  afresh: 'a glass that lies on the other one is taken in its place',
  solve: [
    look(2, -262, 96),
    wait(0.4),
    look(1, 248, -232),
    wait(0.4),
    look(2, -58, -105),
    wait(0.2),
    look(1, -58, -240),
    wait(0.4),
  ],
  /** One glass never shows the whole of it. */
  tempting: [look(2, -262, 96), wait(0.4), look(1, 248, -232), wait(0.4), look(2, -58, -172)],
};

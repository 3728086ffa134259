import { drag } from '../../engine';
import { wayFromCore } from './moon';

const join = (part: number) => drag(`part${part}`, { on: 'part0', ...wayFromCore(part) });

export default {
  solve: [1, 2, 3, 4, 5, 6].map(join),
  /** An eye where the chin belongs. */
  tempting: [drag('part1', { on: 'part0', ...wayFromCore(4) })],
};

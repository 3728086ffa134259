import { drawLine, LineGame } from '../../component/line-game';
import { provided, wait } from '../../engine';

/** What covers him stays there, and keeps the hearts off. */
const underOpenSky = provided(
  (level) =>
    level.get(LineGame).lines.every(({ node }) => Math.abs(level.toLocal(node.worldPosition).x) > 200),
  'He is covered.',
);

export default {
  undecided: 'hearts fall one by one',
  // A wall on each side.
  solve: [
    underOpenSky,
    ...drawLine([-350, 180], [-225, -60], [-225, -440]),
    ...drawLine([350, 180], [225, -60], [225, -440]),
    wait(25),
  ],
  /** An umbrella. */
  tempting: [...drawLine([-220, 60], [0, 140], [220, 60]), wait(4)],
};

import { drag, tap } from '../../engine';

export default {
  anyhow: 'the scenery follows a finger from anywhere',
  solve: [drag({ x: -60, y: -570 }, { x: 190, y: -570 }, 0.7)],
  /** Where everybody hides. */
  wrong: [drag('goods/0', { x: 60, y: 0 })],
  /** What sticks out at the edge doesn't come by itself. */
  tempting: [tap({ x: -350, y: -150 }, 2)],
};

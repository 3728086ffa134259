import { swipe, tap } from '../../engine';

const DOWN = { x: 10, y: -140 };
const unmask = (name: string) => [swipe(name, DOWN), swipe(name, DOWN)];
export default {
  solve: [...unmask('touch0'), ...unmask('touch1'), ...unmask('touch2')],
  idleTaps: ['touch0', 'touch1', 'touch2'].map((name) => tap(name, 2)),
  /** The last one may have the cleanest face. */
  tempting: [...unmask('touch0'), ...unmask('touch1')],
};

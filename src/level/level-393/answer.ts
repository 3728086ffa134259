import { swipe } from '../../engine';

const DOWN = { x: 10, y: -140 };
const UP = { x: 0, y: 140 };
const unmask = (name: string) => [swipe(name, DOWN), swipe(name, DOWN)];
export default {
  solve: [...unmask('touch0'), ...unmask('touch1'), ...unmask('touch2')],
  tempting: [swipe('touch0', UP), swipe('touch1', UP), ...unmask('touch2')],
};

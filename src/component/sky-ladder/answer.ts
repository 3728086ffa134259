import { tap, wait } from '../../engine';

export const handsOffAnswer = {
  solve: [tap('start'), wait(15)],
  tempting: [tap('start'), wait(5), tap({ x: 0, y: 0 })],
};

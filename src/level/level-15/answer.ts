import { cutsThrough, fairCuts } from '../../component/split-picture';
import { stroke, swipe, vec } from '../../engine';

export default {
  solve: fairCuts(cutsThrough(vec(0, -206))),
  /** The knives are taken along: one across the pizza and back, one round to the left. */
  also: [
    stroke(
      [
        { x: -130, y: -544 },
        { x: -130, y: 90 },
        { x: 0, y: 90 },
        { x: 0, y: -500 },
      ],
      1.2,
    ),
    stroke(
      [
        { x: 130, y: -544 },
        { x: -320, y: -520 },
        { x: -320, y: -206 },
        { x: 290, y: -206 },
      ],
      1.2,
    ),
  ],
  /** Both the same way: three pieces, and a quarrel. */
  tempting: [
    swipe({ x: -80, y: 90 }, { x: 0, y: -570 }, 0.3),
    swipe({ x: 80, y: 90 }, { x: 0, y: -570 }, 0.3),
  ],
};

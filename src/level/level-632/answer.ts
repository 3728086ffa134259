/*
 * Pops three of the four balloons to win, and only two when tempted.
 */
import { stroke, tap } from '../../engine';

/**
 * Balloon 1 is left to carry the child.
 */
export default {
  solve: [tap('balloons/0'), tap('balloons/2'), tap('balloons/3')],
  tempting: [tap({ on: 'child' }), tap('balloons/1'), tap('balloons/2')],
  wrongAcrossTheStrings: [
    stroke(
      [
        { x: -140, y: -60 },
        { x: 140, y: -10 },
      ],
      0.5,
    ),
  ],
};

import { stroke, tap } from '../../engine';

export default {
  solve: [tap('balloons/0'), tap('balloons/2'), tap('balloons/3')],
  // One string after the other, on the way of a blade.
  also: [
    stroke(
      [
        { x: -140, y: -60 },
        { x: -70, y: 70 },
      ],
      0.3,
    ),
    tap('strings/3'),
  ],
  tempting: [tap({ on: 'child' }), tap('balloons/1'), tap('balloons/2')],
};

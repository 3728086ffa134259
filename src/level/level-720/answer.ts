import { stroke } from '../../engine';

export default {
  solve: [
    stroke(
      [
        { x: -100, y: -120 },
        { x: 190, y: -120 },
      ],
      0.8,
    ),
  ],
  // From her seat to the bristles, somewhat low.
  also: [
    stroke(
      [
        { x: 0, y: -160 },
        { x: 250, y: -160 },
      ],
      0.6,
    ),
  ],
  // A flying carpet needs more than this.
  tempting: [
    stroke(
      [
        { x: -80, y: -200 },
        { x: 80, y: -200 },
      ],
      0.6,
    ),
  ],
};

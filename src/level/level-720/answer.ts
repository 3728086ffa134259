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

import { rub, stroke } from '../../engine';

export default {
  solve: [
    stroke(
      [
        { x: -160, y: -345 },
        { x: 160, y: -345 },
        { x: 160, y: -310 },
        { x: -160, y: -310 },
      ],
      1,
    ),
  ],
  // Without the cloud it rains as before.
  tempting: [rub('cloud-layer')],
};

import { stroke } from '../../engine';

export default {
  // A wall in front of him.
  solve: [
    stroke([
      { x: -70, y: -130 },
      { x: -70, y: -270 },
    ]),
  ],
  // A roof under the hammer.
  tempting: [
    stroke([
      { x: 90, y: -110 },
      { x: 290, y: -110 },
    ]),
  ],
};

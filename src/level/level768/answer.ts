import { stroke } from '../../engine';

export default {
  solve: [
    stroke([
      { x: -200, y: -140 },
      { x: 100, y: -125 },
    ]),
  ],
  // A rope, a roof: nothing that floats.
  tempting: [
    stroke([
      { x: -200, y: 260 },
      { x: 100, y: 260 },
    ]),
  ],
};

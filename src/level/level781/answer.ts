import { stroke } from '../../engine';

export default {
  solve: [
    stroke([
      { x: -200, y: -110 },
      { x: 0, y: -125 },
      { x: 200, y: -110 },
    ]),
  ],
  // Round the dog, who has seen it coming.
  tempting: [
    stroke([
      { x: -150, y: -400 },
      { x: 300, y: -400 },
      { x: 300, y: -560 },
      { x: -150, y: -560 },
      { x: -150, y: -400 },
    ]),
  ],
};

import { rub, stroke } from '../../engine';

export default {
  solve: [rub('train-layer')],
  // A little off the hem won't do.
  tempting: [
    stroke([
      { x: -250, y: -430 },
      { x: 250, y: -430 },
    ]),
  ],
};

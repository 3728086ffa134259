import { drag, rub } from '../../engine';

export default {
  solve: [rub('healthy-revealed')],
  // Away with the burger: it stays where it is.
  tempting: [drag({ x: 220, y: -460 }, { x: 220, y: -590 })],
};

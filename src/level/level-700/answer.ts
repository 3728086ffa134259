import { drag, rub } from '../../engine';

export default {
  solve: [rub('switch-layer')],
  also: [rub('cushion-layer')],
  /** The wall at the other end of the room. */
  tempting: [drag({ x: -120, y: -60 }, { x: 260, y: -60 })],
};

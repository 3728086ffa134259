import { drag, rub } from '../../engine';

export default {
  solve: [rub('switch-layer')],
  /** Only the light goes. */
  wrongOnTheSofa: [drag({ x: -260, y: -130 }, { x: -110, y: -130 })],
  /** The wall at the other end of the room. */
  tempting: [drag({ x: -120, y: -60 }, { x: 260, y: -60 })],
};

import { drag, rub } from '../../engine';

export default {
  solve: [rub('jumper-layer')],
  /** It doesn't come off over the head. */
  tempting: [drag({ x: 0, y: -200 }, { x: 0, y: 180 })],
};

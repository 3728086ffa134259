import { rub } from '../../engine';

export default {
  solve: [rub('parasol-layer')],
  /** The gnome is in nobody's way. */
  tempting: [rub('gnome-layer')],
};

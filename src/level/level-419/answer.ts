import { rub } from '../../engine';

/** Horns, glasses and a heart. The rest goes by itself. */
const scribbles = ['daub0-layer', 'daub4-layer', 'daub5-layer'];

export default {
  solve: scribbles.map((name) => rub(name, name, 30)),
  // That moustache can't be real.
  tempting: [rub('daub1_error-layer', 'daub1_error-layer', 30)],
};

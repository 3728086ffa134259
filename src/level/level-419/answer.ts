import { rub } from '../../engine';

/** Horns, glasses, a heart and a little man. */
const scribbles = ['daub0-layer', 'daub4-layer', 'daub5-layer', 'daub7-layer'];

export default {
  solve: scribbles.map((name) => rub(name, name, 30)),
  // That moustache can't be real.
  tempting: [rub('daub1_error-layer', 'daub1_error-layer', 30)],
};

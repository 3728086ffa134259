import { rub } from '../../engine';

export default {
  solve: ['daub0-layer', 'daub2-layer', 'daub3-layer'].map((name) => rub(name, name, 30)),
  // He has always had that one.
  tempting: [rub('daub1_error-layer', 'daub1_error-layer', 30)],
};

import { rub } from '../../engine';

export default {
  solve: ['daub2-layer', 'daub4-layer', 'daub0-layer'].map((name) => rub(name, name, 30)),
  // Everybody knows that clowns' noses come off.
  tempting: [rub('daub1_error-layer', 'daub1_error-layer', 30)],
};

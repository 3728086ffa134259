import { drawLine } from '../../component/line-game';

export default {
  undecided: 'the fireball is still in the air',
  // A wall over the pond.
  solve: drawLine([30, 40], [30, -240]),
  // A roof over the crate.
  tempting: drawLine([200, -150], [350, -150]),
};

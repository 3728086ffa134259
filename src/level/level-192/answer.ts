import { tap, wait } from '../../engine';

const press = [tap('switch'), wait(0.4)];

export default {
  solve: [...press, ...press, ...press, ...press, ...press],
  /** The radio, the cake, and the light off once. */
  tempting: [tap({ on: 'radio' }), tap({ on: 'cake' }), ...press],
};

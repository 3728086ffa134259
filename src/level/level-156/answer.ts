import { drag, tap, wait } from '../../engine';

export default {
  solve: [tap('hand'), wait(0.3), tap('hand'), wait(0.3), tap('hand'), wait(1)],
  tempting: [tap('statue')],
  /** It strikes, and changes nothing. */
  idle: [drag('hammer', 'hand'), wait(1)],
};

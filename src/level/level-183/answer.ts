import { drag } from '../../engine';

export default {
  solve: [drag('water', 'wind')],
  /** Water on a fire. */
  tempting: [drag('water', 'demon')],
};

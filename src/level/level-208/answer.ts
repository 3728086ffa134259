import { drag, tap, wait } from '../../engine';

export default {
  solve: [drag('grass', { on: 'grass', x: -230, y: -60 })],
  /** His eyes are out for a while. */
  idleOnHisEyes: [wait(2), tap({ on: 'grass', y: 36 })],
  tempting: [tap('background'), wait(1), drag('grass', { on: 'grass', x: 60 })],
};

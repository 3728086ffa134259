import { drag, tap, wait } from '../../engine';

export default {
  solve: [drag('grass', { on: 'grass', x: -230, y: -60 })],
  tempting: [tap('background'), wait(1), drag('grass', { on: 'grass', x: 60 })],
};

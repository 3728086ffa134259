import { drag, tap, wait } from '../../engine';

export default {
  anyhow: 'who knows the number needs no clue',
  solve: [drag('sleeper', { on: 'sleeper', x: 146 }), tap('6'), tap('5'), tap('ok')],
  idleInTheAir: [drag('sleeper', { x: -200, y: 200 })],
  tempting: [tap('4'), tap('8'), tap('ok'), wait(1.1), tap('4'), tap('9'), tap('ok')],
};

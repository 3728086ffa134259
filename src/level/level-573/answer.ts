import { drag, tap, wait } from '../../engine';

export default {
  solve: [drag('sleeper', { on: 'sleeper', x: 190, y: 190 }), tap('6'), tap('5'), tap('ok')],
  tempting: [tap('4'), tap('8'), tap('ok'), wait(1.1), tap('4'), tap('9'), tap('ok')],
};

/*
 * Move lists for level 573; 146 is the distance between two seats, and the wait of 1.1 seconds
 * outlasts the one second after which a wrong number is wiped.
 */
import { enterNumber } from '../../component/number-pad';
import { drag, wait } from '../../engine';

export default {
  anyhow: 'who knows the number needs no clue',
  solve: [drag('sleeper', { on: 'sleeper', x: 146 }), enterNumber('65')],
  idleInTheAir: [drag('sleeper', { x: -200, y: 200 })],
  tempting: [enterNumber('48'), wait(1.1), enterNumber('49')],
};

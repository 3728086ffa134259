import { drag, tap } from '../../engine';

export default {
  solve: [drag('knob', { on: 'knob', y: 300 })],
  also: [tap('mouse')],
  tempting: [drag('knob', { on: 'knob', y: -200 })],
};

import { drag } from '../../engine';

export default {
  solve: [drag('knob', { on: 'knob', y: 300 })],
  tempting: [drag('knob', { on: 'knob', y: -200 })],
};

import { drag } from '../../engine';

export default {
  solve: [drag('handset', { x: 275, y: -230 })],
  also: [drag({ on: 'handset', x: 60 }, { x: 350, y: -230 })],
  tempting: [drag('handset', { x: 120, y: -230 })],
  idle: [drag('handset', { x: 240, y: -230 })],
};

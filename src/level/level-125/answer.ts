import { drag } from '../../engine';

export default {
  solve: [drag('handset', { x: 365, y: -230 })],
  also: [drag({ on: 'handset', x: 60 }, { x: 360, y: -230 })],
  tempting: [drag('handset', { x: 120, y: -230 })],
};

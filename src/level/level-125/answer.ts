/*
 * Drags the handset: dropped at 340 it wins, at 300 it doesn't.
 */
import { drag } from '../../engine';

export default {
  solve: [drag('handset', { x: 340, y: -230 })],
  also: [drag({ on: 'handset', x: 35 }, { x: 355, y: -230 })],
  tempting: [drag('handset', { x: 120, y: -230 })],
  idle: [drag('handset', { x: 300, y: -230 })],
};

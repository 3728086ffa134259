/*
 * Drags the cloud aside to win; after a tap on the ship that comes too late.
 */
import { drag, tap } from '../../engine';

export default {
  solve: [drag('cloud', { x: -60, y: 250 })],
  tempting: [tap('cloud'), tap('ship'), drag('cloud', { x: -60, y: 250 })],
  idleShortWay: [drag('cloud', { on: 'cloud', x: -80 })],
};

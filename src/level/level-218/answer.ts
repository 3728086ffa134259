/*
 * Lists gestures by the outcome they should have: 110 to the right passes the limit of 69, 45
 * stops short, -150 is held at 0.
 */
import { drag, tap } from '../../engine';

export default {
  tapTells: 'a tap chooses something on the sideboard, or the sideboard itself',
  solve: [drag('sideboard', { on: 'sideboard', x: 110 })],
  tempting: [tap('pig'), tap('ball'), tap('battery')],
  wrong: [tap({ on: 'sideboard', x: 60, y: -40 })],
  idle: [drag('plug', 'pig'), drag('sideboard', { on: 'sideboard', x: -150 })],
  idleALittleAside: [drag('sideboard', { on: 'sideboard', x: 45 })],
};

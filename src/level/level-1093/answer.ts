/*
 * Solves by dragging all four covers outwards before tapping the orange. Tapping the cat counts as
 * wrong, and dragging the orange itself is an idle move.
 */
import { drag, tap } from '../../engine';

export default {
  tapTells: 'a tap says that this is the orange',
  solve: [
    drag('cat', { x: -230, y: -480 }),
    drag('pumpkin', { x: 230, y: -480 }),
    drag('ball', { x: 245, y: -130 }),
    drag('fish', { x: -235, y: -130 }),
    tap('orange'),
  ],
  tempting: [tap('ball'), tap('pumpkin'), tap('fish')],
  wrong: [tap('cat')],
  idle: [
    drag('cat', { x: -250, y: 200 }, 0.6),
    drag('pumpkin', { x: 230, y: -480 }),
    drag('orange', { on: 'orange', y: -150 }),
  ],
};

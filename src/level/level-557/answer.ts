/*
 * Lists the moves that solve the level, and tempting ones that leave the castle where it is.
 */
import { drag, tap, wait } from '../../engine';

/**
 * The castle goes about 247 units, past the 200 needed; the wait outlasts its fade of 0.3 seconds,
 * after which the shell appears.
 */
export default {
  solve: [drag('things/4', { on: 'things/4', x: -240, y: 60 }), wait(0.5), tap('shell')],
  tempting: [
    drag('things/0', { x: 0, y: -300 }),
    drag('things/1', { x: 0, y: -300 }),
    drag('things/2', { x: 100, y: 100 }),
    tap('things/4'),
  ],
};

/*
 * Flicks two balls, with a second after each to let them roll; the tempting move drags a third.
 */
import { drag, wait } from '../../engine';

const flick = (name: string, x: number, y: number) => drag({ on: name }, { on: name, x, y }, 0.15);

export default {
  isEndless: true,
  solve: [flick('ball0', 220, -180), wait(1), flick('ball4', -200, 160), wait(1)],
  tempting: [flick('ball2', 40, 0)],
};

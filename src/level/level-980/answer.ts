/*
 * Flings blocks upwards within 0.3 seconds each, with pauses in between for them to fall.
 */
import { drag, wait } from '../../engine';

const up = (name: string, x: number) => drag({ on: name }, { on: name, x, y: 420 }, 0.3);

export default {
  isEndless: true,
  solve: [wait(1), up('nut', -60), wait(1), up('block', 120), wait(1)],
  tempting: [wait(1), up('wedge', 40)],
};

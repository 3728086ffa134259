/*
 * The solution pulls the sky 250 to the right, where a little over 84 is enough.
 */
import { drag, tap } from '../../engine';

export default {
  anyhow: 'the sky follows a finger from anywhere',
  solve: [drag('meteor', { on: 'meteor', x: 250 })],
  tempting: [
    tap('him'),
    tap('her'),
    drag('him', { x: -300, y: -150 }),
    drag('meteor', { on: 'meteor', y: -200 }),
  ],
};

/*
 * Pulls both sheets down, then taps the tall one; the waits outlast the 0.3 second fall of a
 * sheet.
 */
import { swipe, tap, wait } from '../../engine';

const pull = (index: number) => swipe(`sheet${index}`, { x: 0, y: -180 }, 0.25);

export default {
  anyhow: 'any movement downwards is a pull',
  tapTells: 'it chooses one of the two',
  solve: [pull(1), wait(0.4), pull(2), wait(0.4), tap('body2')],
  wrongWhileCovered: [tap('item2'), wait(0.7), tap('item1')],
};

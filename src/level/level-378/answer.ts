/*
 * Scripts the solving drags; the tempting order tries the phone while the towel still pins it.
 */
import { drag, wait } from '../../engine';

const pack = (thing: string) => [drag(thing, `box-${thing}`), wait(0.7)];

export default {
  solve: ['coconut', 'hat', 'towel', 'phone', 'dog'].flatMap(pack),
  idleOnTheSand: [drag('coconut', { x: -200, y: -520 })],
  tempting: ['phone', 'coconut', 'hat', 'dog', 'towel'].flatMap(pack),
};

import { drag, wait } from '../../engine';

const pack = (thing: string) => [drag(thing, `box-${thing}`), wait(0.7)];

export default {
  solve: ['coconut', 'hat', 'towel', 'phone', 'dog'].flatMap(pack),
  tempting: ['phone', 'coconut', 'hat', 'dog', 'towel'].flatMap(pack),
};

/*
 * Lays out a row of gears running right from a small driving gear, with the chain's four sizes
 * loose in another order.
 */
import { Teeth, type Train } from '../../component/gears';

export const train: Train = {
  driving: { x: -266, y: -195, teeth: Teeth.Small },
  chain: [
    ['right', Teeth.Large],
    ['right', Teeth.Medium],
    ['right', Teeth.Large],
    ['right', Teeth.Small],
  ],
  loose: [Teeth.Large, Teeth.Small, Teeth.Large, Teeth.Medium],
};

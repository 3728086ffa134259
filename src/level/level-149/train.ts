/*
 * Lays out a row running right from the driving gear, with the chain's three sizes lying loose in
 * another order.
 */
import { Teeth, type Train } from '../../component/gears';

export const train: Train = {
  driving: { x: -179, y: -195, teeth: Teeth.Medium },
  chain: [
    ['right', Teeth.Large],
    ['right', Teeth.Small],
    ['right', Teeth.Medium],
  ],
  loose: [Teeth.Medium, Teeth.Small, Teeth.Large],
};

/*
 * Lays out a chain that turns upwards after its Large gear; the loose gears repeat the chain's
 * five sizes in another order.
 */
import { Teeth, type Train } from '../../component/gears';

export const train: Train = {
  driving: { x: -198, y: -252, teeth: Teeth.Small },
  chain: [
    ['right', Teeth.Medium],
    ['right', Teeth.Small],
    ['right', Teeth.Large],
    ['up', Teeth.Medium],
    ['right', Teeth.Small],
  ],
  loose: [Teeth.Small, Teeth.Medium, Teeth.Large, Teeth.Medium, Teeth.Small],
};

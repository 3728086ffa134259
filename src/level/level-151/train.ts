/*
 * Lays out a chain that turns upwards after its Large gear, the corner; Large lies loose twice.
 */
import { Teeth, type Train } from '../../component/gears';

export const train: Train = {
  driving: { x: -138, y: -252, teeth: Teeth.Medium },
  chain: [
    ['right', Teeth.Small],
    ['right', Teeth.Large],
    ['up', Teeth.Medium],
    ['right', Teeth.Small],
  ],
  loose: [Teeth.Medium, Teeth.Large, Teeth.Small, Teeth.Large],
};

/*
 * The glass has to find both pieces of evidence before a tap on the eater convicts him.
 */
import { drag, tap, wait } from '../../engine';

const look = (at: string) => drag('glass/lens', at);

export default {
  solve: [look('badStomach'), wait(0.5), look('drug'), wait(0.5), tap('eater')],
  // They look ill.
  tempting: [
    look('green'),
    wait(0.5),
    look('hungry'),
    wait(0.5),
    look('badStomach'),
    wait(0.5),
    tap('hungry'),
  ],
};

import { provided } from '../../engine';
import { SplitGame } from './split-game';

/** Nobody can put together what was cut. */
export const onFairCuts = provided((level) => level.get(SplitGame).canBeFair, 'A crooked cut stays.');

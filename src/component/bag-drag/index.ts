export { BagLevel, bagValues, boxAt } from './bag-level';
export { burstHearts, hop } from './flourish';
export { GivingLevel } from './giving-level';

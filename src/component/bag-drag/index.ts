export { BagLevel, type BagValues, bagValues } from './bag-level';
export { burstHearts, hop } from './flourish';

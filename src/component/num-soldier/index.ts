export { numSoldier_base } from './base';
export { numSoldier_bigSoldier } from './big-soldier';
export { gameState, soldierKind } from './kinds';
export { NONE, type PathGraph } from './paths';
export { numSoldier_soldier } from './soldier';

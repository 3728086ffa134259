export { DaubGame, DaubGameBase, DaubSteps } from './daub-game';
export { BELOW, onlookers } from './onlookers';
export { retouched } from './pieces';
export { DaubRules, DaubTemplate } from './rules';
export { Sparing } from './sparing';
export { Uncover } from './uncover';

export { DaubGame, DaubGameBase, DaubSteps } from './daub-game';
export { DaubRules } from './rules';
export { Uncover } from './uncover';

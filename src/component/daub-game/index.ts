export { DaubGame, DaubGameBase, DaubSteps } from './daub-game';

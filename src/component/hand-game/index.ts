export { handGameAnswer } from './answer';
export { HandGame } from './rules';
export { belt, cape, handGame } from './scene';

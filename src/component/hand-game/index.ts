export { handGameAnswer } from './answer';
export { belt, cape, handGame } from './scene';

export { handGameAnswer } from './answer';
export { HandGame } from './rules';
export { boots, cape, handGame } from './scene';

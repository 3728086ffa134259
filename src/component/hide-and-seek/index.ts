export { HideLevel } from './hide-level';
export { chase } from './scene';
export { sneak } from './sneak';

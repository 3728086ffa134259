export { HideAndSeek, type HideConfig } from './hide-and-seek';
export { HideLevel } from './hide-level';
export { chase } from './scene';
export { sneak } from './sneak';

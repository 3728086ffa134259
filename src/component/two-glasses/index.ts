export { Level_32 } from './rules';
export { type Glass, glass } from './scene';

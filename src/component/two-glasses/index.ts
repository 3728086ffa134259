export { Level_32 } from './rules';
export { glass } from './scene';

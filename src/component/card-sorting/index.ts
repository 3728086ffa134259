export { sortingAnswer } from './answer';
export { Level_145 } from './rules';
export { type Half, seat, sorting } from './scene';

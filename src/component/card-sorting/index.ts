export { sortingAnswer } from './answer';
export { type Half, seat, sorting } from './scene';

export { brush, ovalOutline, wiped } from './brush';
export { Daub } from './daub';
export { progressCard } from './progress';

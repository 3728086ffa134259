export { oddAnswer } from './answer';
export { OddOneOut } from './odd-one-out';
export { oddCards } from './scene';

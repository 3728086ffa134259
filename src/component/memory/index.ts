export { memoryAnswer } from './answer';
export { Level_138 } from './rules';
export { memoryBoard } from './scene';

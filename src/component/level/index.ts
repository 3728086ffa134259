export { rightMark, wrongMark } from '../outcome';
export { Beginning } from './beginning';
export { colourQuestion, type LevelScene, level } from './level';

export { rightMark, wrongMark } from '../outcome';
export { colourQuestion, type LevelScene, level } from './level';

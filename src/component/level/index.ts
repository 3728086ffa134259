export { rightMark, wrongMark } from '../outcome';
export { colourQuestion, type LevelOptions, type LevelScene, level } from './level';

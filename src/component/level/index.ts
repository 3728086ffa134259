export { rightMark, wrongMark } from '../outcome';
export { type LevelOptions, type LevelScene, level, lightenQuestion } from './level';

export { baseLevel } from './beside';
export { type LevelOptions, type LevelScene, level } from './level';
export { rightMark, wrongMark } from './marks';

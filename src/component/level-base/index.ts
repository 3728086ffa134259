export { BaseLevel } from './base-level';
export { LevelBase, LevelDrawone, LevelNormal, LevelRules, LevelTemplate } from './level-base';

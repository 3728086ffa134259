export { BaseLevel } from './base-level';
export { Level_477, LevelBase, LevelDrawone, LevelNormal, LevelRules, LevelTemplate } from './level-base';

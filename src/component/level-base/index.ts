export { BaseLevel } from './base-level';
export { LevelBase, LevelDrawone, LevelRules, LevelTemplate } from './level-base';

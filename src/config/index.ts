export { Cfg } from './cfg';
export type { GameModeRow } from './gameMode';
export { type LevelMapRow, levelPath, type MapRow, withPlace } from './levelMap';
export { levelBars, ownRiseOf, riseOf } from './levelRise';
export type * from './rows';
export { numbered, type Row, type Rows, rows, TConfig } from './table';
export { Unit } from './unit';

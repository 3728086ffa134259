export { Cfg, type TableName } from './cfg';
export type { GameModeRow } from './game-mode';
export type { LevelMapRow } from './level-map';
export type * from './rows';
export { numbered, type Row, type Rows, rows, TConfig } from './table';

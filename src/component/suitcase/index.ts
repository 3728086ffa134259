export { put, type Rows, settle, soft, type Thing, thing } from './grid';
export { CELL, edge, MARGIN, openCase } from './open-case';
export { SuitcaseLevel } from './suitcase-level';
export * from './things';

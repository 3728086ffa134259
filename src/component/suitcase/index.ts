export { Full } from './full';
export { put, type Rows, settle, soft, type Thing, thing } from './grid';
export { CELL, edge, MARGIN, openCase } from './open-case';
export { packing } from './packing';
export * from './things';

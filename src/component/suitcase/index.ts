export { put, thing } from './grid';
export { openCase } from './open-case';
export { SuitcaseLevel } from './suitcase-level';
export * from './things';

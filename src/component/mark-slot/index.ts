export { put } from './answer';
export { MarkItem } from './item';
export { MarkLevel } from './level';

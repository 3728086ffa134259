export { MarkItem } from './item';
export { MarkLevel } from './level';

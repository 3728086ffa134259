export { MarkBoard, type MarkState } from './board';
export { MarkItem } from './item';
export { MarkLevel } from './level';

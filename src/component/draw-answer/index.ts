export { DrawAnswer } from './draw-answer';
export { drawable } from './drawable';

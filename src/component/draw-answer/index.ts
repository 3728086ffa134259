export { DrawAnswer } from './draw-answer';

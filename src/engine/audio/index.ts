export { audio } from './audio';
export type { AudioOutput, Playing } from './output';
export { type Course, type Filter, type Layer, type Sound, sound } from './sound';

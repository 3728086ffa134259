export { audio, type Heard } from './audio';
export type { AudioOutput, Playing } from './output';
export { type Course, type Filter, type Layer, type Sound, sound } from './sound';

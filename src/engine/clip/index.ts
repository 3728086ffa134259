export { type Clip, clip, type PartMotion, type Track } from './clip';
export { ClipPlayer } from './clipPlayer';
export { Figure } from './figure';
export { FrameAnim } from './frameAnim';

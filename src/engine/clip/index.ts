export { type Clip, clip, type Key, type Tracks } from './clip';
export { ClipPlayer } from './clipPlayer';
export { Figure, type Skin } from './figure';
export { FrameAnim } from './frameAnim';

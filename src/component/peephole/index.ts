export { findPart } from './answer';
export { type Cell, JigsawPicture } from './jigsaw';
export { PeepholeLevel } from './peephole';
export { Level_11 } from './rules';
export { Silhouette } from './silhouette';

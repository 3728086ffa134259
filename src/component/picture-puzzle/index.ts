export { PicturePuzzleItem } from './item';
export { type Outline, pieces } from './pieces';
export { Jigsaw, PicturePuzzle } from './puzzle';

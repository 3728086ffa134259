export { PicturePuzzleItem } from './item';
export { answerOf, type Outline, pieces } from './pieces';
export { Jigsaw, PicturePuzzle } from './puzzle';
export { torn } from './torn';

export { PicturePuzzleItem } from './item';
export { answerOf, type Outline, pieces } from './pieces';
export { Jigsaw } from './puzzle';
export { torn } from './torn';

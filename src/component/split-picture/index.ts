export { cutsThrough, fairCuts } from './answer';
export { food, knife, knifeTrail } from './food';
export { waiting } from './guests';
export { Pizza } from './pizza';
export { SplitGame } from './split-game';
export { SplitTexture } from './split-texture';
export { tabletop } from './table';

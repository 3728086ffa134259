export { food, knife, knifeTrail } from './food';
export { waiting } from './guests';
export { PhysicsOpenComponent } from './physics-open';
export { Pizza } from './pizza';
export { SplitGame } from './split-game';
export { SplitPicture } from './split-picture';
export { SplitTexture } from './split-texture';
export { tabletop } from './table';

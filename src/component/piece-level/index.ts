export { HiddenSpotLevel } from './hidden-spot';
export { HomingPieceLevel } from './homing';
export { PieceLevel } from './piece-level';
export { TakeOffLevel } from './take-off';

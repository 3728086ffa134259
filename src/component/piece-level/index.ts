export { HomingPieceLevel } from './homing';
export { PieceLevel } from './piece-level';

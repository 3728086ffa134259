export { PieceLevel } from './piece-level';

export { answer } from './answer';
export { DrawOneGame } from './game';
export { CELL, type MapData } from './map';
export { drawOneBoard } from './scene';

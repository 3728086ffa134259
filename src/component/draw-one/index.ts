export { answer } from './answer';
export { DrawOneCoin } from './coin';
export { DrawOneGame } from './game';
export { DrawOneGridItem } from './grid-item';
export { CELL, type MapData } from './map';
export { DrawOneRole } from './role';
export { drawOneBoard } from './scene';

export { answer } from './answer';
export { BuildingBlockGame, type Tower } from './game';
export { towerLevel } from './scene';

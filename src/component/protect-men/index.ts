export { Man } from './man';
export { PhysicsDrawGame } from './physics-draw-game';
export { StoneGame } from './stone-game';

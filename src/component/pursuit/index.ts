export { answer } from './answer';
export { fifteenSpots, policeCatchThiefConfig, sixSpots } from './boards';
export { flight, shortestCatch } from './flight';
export { dots, type Hunt, mouseHunt, spotOf, track } from './mouse';
export { Level_682, Pursuit } from './rules';
export { type BoardLook, boardOf, SPOT } from './scene';

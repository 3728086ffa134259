export { answer } from './answer';
export { type BoardRow, fifteenSpots, policeCatchThiefConfig, sixSpots } from './boards';
export { flight, shortestCatch } from './flight';
export { Level_682, PoliceCatchThief, Pursuit } from './rules';
export { type BoardLook, boardOf, SPOT } from './scene';

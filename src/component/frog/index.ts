export { catchAll } from './answer';
export { frogBody, pond, seat } from './pond';
export { Level_166 } from './rules';
export { beating, frogAndFlies, frogEyes, swarm } from './scene';

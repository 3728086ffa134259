export { catchAll } from './answer';
export { frogBody, pond, seat } from './pond';
export { beating, frogAndFlies, frogEyes, swarm } from './scene';

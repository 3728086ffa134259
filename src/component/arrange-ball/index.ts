export { answer } from './answer';
export { ArrangeBall } from './ball';
export { ArrangeBallGame, type BallMap } from './game';
export { ArrangeBallPiple, FULL } from './piple';
export { sorting } from './sort';

export { answer, answerWithTwo } from './answer';
export { Level_33 } from './rules';
export { type Frisking, frisking, friskingWithTwo, lineUp, type Secret, treasureHunt } from './scene';
export { Level_368, Level_369 } from './spotted';

export { answer, answerWithTwo } from './answer';
export { frisking, friskingWithTwo, lineUp, treasureHunt } from './scene';

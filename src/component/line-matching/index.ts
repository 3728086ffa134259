export { chainAnswer, pairAnswer } from './answer';
export { LineMatching2 } from './chains';
export { LineMatchingLevel } from './level';
export { chainSheet, pairSheet } from './scene';
export { LineMatching } from './sides';

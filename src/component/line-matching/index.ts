export { chainAnswer, pairAnswer } from './answer';
export { LineMatching2 } from './chains';
export { chainSheet, pairSheet } from './scene';

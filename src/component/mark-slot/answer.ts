import { provided } from '../../engine';
import { MarkLevel } from './level';

/** A mark leaves its slot for another one alone. */
export const onRightMarks = provided((level) => {
  const { answerDict, rootStateDict } = level.get(MarkLevel).markRoot;
  return rootStateDict.every((state, slot) => state === null || state === answerDict[slot]);
}, 'A wrong mark stays.');

export { DetectiveLevel } from './detective-level';
export { ChoiceLevel, CircledLevel, FOUND, Level_75, OptionLevel, StoryLevel } from './rules';
export {
  answer,
  choice,
  circled,
  evidenceCount,
  evidenceTip,
  ringToDraw,
  spoken,
  spot,
  typed,
} from './scene';

export { DetectiveLevel } from './detective-level';
export { ChoiceLevel, FOUND, Level_75, OptionLevel, StoryLevel } from './rules';
export { answer, choice, circled, evidenceCount, evidenceTip, spoken, spot, typed } from './scene';

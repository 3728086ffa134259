export { ChoiceLevel, FOUND, OptionLevel, StoryLevel } from './rules';
export { answer, choice, evidenceTip, ring, spoken, typed } from './scene';

export { ChoiceLevel, FOUND, StoryLevel } from './rules';
export { answer, choice, evidenceTip, ring, spoken, typed } from './scene';

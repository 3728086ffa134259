export { NumberedLevel, randomNum } from './numbered-level';

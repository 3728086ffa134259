export { NumberedLevel } from './numbered-level';

export { enter } from './answer';
export { codePanel } from './panel';
export { photo } from './photo';
export { Level_175 } from './rules';

export { default as answer } from './answer';
export { stitches } from './pictures';
export { Level_435 } from './rules';
export { type LooseThread, looseThread } from './scene';

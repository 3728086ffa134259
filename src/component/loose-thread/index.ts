export { Level_435Old } from './along-outline';
export { default as answer } from './answer';
export { stitches, yarnBall } from './pictures';
export { comingOff, PullDown } from './pull-down';
export { Level_435 } from './rules';
export { looseThread } from './scene';

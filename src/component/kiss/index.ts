export { kissAnswer } from './answer';
export { Level_404 } from './kiss';
export { waiting } from './pictures';
export { type Courtship, courtship } from './scene';

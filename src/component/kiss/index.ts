export { kissAnswer } from './answer';
export { waiting } from './pictures';
export { courtship } from './scene';

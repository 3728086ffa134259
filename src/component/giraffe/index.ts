export { giraffeAnswer } from './answer';
export { giraffeLevel } from './scene';

export { giraffeAnswer } from './answer';
export { GiraffeNeck } from './giraffe';
export { giraffeLevel } from './scene';

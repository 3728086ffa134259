export { answer } from './answer';
export { HairTransplant } from './game';
export { ballOf, type Guest, type HeadLook, hairLevel, potOf } from './scene';
export { smooth } from './smooth';
export { HairStrand } from './strand';

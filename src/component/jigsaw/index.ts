export { jigsawAnswer } from './answer';
export { SIDE, shards, tangram } from './cuts';
export { Jigsaw } from './jigsaw';
export { jigsaw } from './scene';

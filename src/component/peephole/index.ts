export { PeepholeLevel } from './peephole';

export { brush, ovalOutline } from './brush';
export { Daub } from './daub';

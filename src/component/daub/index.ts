export { Daub } from './daub';

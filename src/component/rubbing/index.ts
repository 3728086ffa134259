export { Clipping } from './clipping';
export { Rubbing } from './rubbing';

export { DrawLineBody } from './line-body';

export { close, cut } from './answer';
export { Surgery } from './surgery';
export { operation, TOP, tongs } from './theatre';

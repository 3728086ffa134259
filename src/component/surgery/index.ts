export { close, cut } from './answer';
export { Surgery, TOOL } from './surgery';
export { operation, TOP, tongs } from './theatre';

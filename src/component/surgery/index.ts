export { close, cut, cutByHand } from './answer';
export { Surgery, TOOL } from './surgery';
export { operation, TOP, tongs } from './theatre';

export { Surgery } from './surgery';
export { operation, TOP, tongs } from './theatre';

export { backdrop } from './backdrop';
export { meadow } from './meadow';
export { room } from './room';

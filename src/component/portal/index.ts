export { portal } from './gate';
export { Portal } from './portal';

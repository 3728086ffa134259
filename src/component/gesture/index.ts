export { type DragOptions, follow, Homes, makeDraggable } from './drag';
export { type Direction, SWIPE_LENGTH, swipeOf } from './swipe';
export { timeline } from './timeline';

export {
  callKept,
  callPen,
  callPencil,
  callPiece,
  callTied,
  callWheel,
  inkOf,
  isKept,
  isPen,
  isPiece,
  isWheel,
  pencilOf,
  tiedTo,
} from './acted-out';
export { follow, glide, Homes, makeDraggable, putBack } from './drag';
export { callScrolled, Handling, isScrolled } from './handling';
export { lookOf, marksOn } from './look-of';
export { Response } from './response';
export { isTap, SWIPE_LENGTH, swipeOf } from './swipe';
export { takeBy } from './taken';
export { isBackdrop, sizeOf, thingAt } from './thing-at';
export { timeline } from './timeline';

export { dropPaintAnswer } from './answer';
export { DropPaintGame } from './game';
export { DropPaintLevel, GuidedDropPaint } from './level';
export { corners, curve, ellipse, mirror, type Outline, rectangle } from './outlines';
export { dropPainting } from './scene';

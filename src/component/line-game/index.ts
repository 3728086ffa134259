export { drawLine, drawRing, onEmptyPaper } from './answer';
export { bang, bombEffect, burst } from './burst';
export { Cord } from './cord';
export { DrawLineRules } from './draw-line';
export { DrawPhysicsLineGame } from './draw-physics-line-game';
export { LineGame } from './line-game';
export { type LineRules, Round } from './round';
export { drawLineLevel, guideHand, lineLevel, noDrawing, wrongFor } from './scene';
export { ball, solid, solidShape } from './solid';

export { type Pane, painting, rectangle, together, wavy } from './boards';
export { Coloring, ColoringKind } from './coloring';
export { ColoringFollowItem } from './follow-item';
export { ColoringLevel, SquaresLevel } from './level';
export { Adsorbent, ColoringSquare } from './squares';
export { squarePuzzle } from './squares-scene';

export { type Pane, painting, rectangle, together, wavy } from './boards';
export { ColoringLevel } from './level';
export { squarePuzzle } from './squares-scene';

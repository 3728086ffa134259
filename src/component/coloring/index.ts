export { type Pane, painting, rectangle, together, wavy } from './boards';
export { Coloring } from './coloring';
export { ColoringFollowItem } from './follow-item';
export { ColoringLevel } from './level';

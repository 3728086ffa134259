import { drag } from '../../engine';

/** The window is taken at its left side, where he doesn't stand in front of it. */
const edge = { x: -310, y: 230 };

export default {
  solve: [drag(edge, { x: edge.x + 259, y: edge.y + 10 })],
  /** The hand drifts up. */
  also: [drag(edge, { x: edge.x + 264, y: edge.y + 40 })],
  tempting: [drag('0', 'she'), drag('2', 'he')],
  idleBelowIt: [drag(edge, { x: edge.x + 259, y: edge.y - 120 })],
};

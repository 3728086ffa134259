import { drag, swipe, tap } from '../../engine';

export default {
  solve: [drag('glass', { on: 'pistol', x: 37, y: -37 })],
  /** Whoever sees it at the edge of the lens points at it. */
  also: [drag('glass', { on: 'pistol', x: 30, y: -90 }), tap('glass')],
  tempting: [
    tap('gentleman'),
    drag('glass', { on: 'gentleman', y: -40 }),
    tap('glass'),
    drag('glass', { on: 'gentleman', y: -160 }),
  ],
  temptingHat: [swipe('pistol', { x: 0, y: 120 }, 0.3), tap('pistol')],
  temptingEdge: [drag('glass', { on: 'pistol', x: 30, y: -90 })],
};
